/*
 * Keeps the list of cards chosen for sale and mirrors it in the marks on the cards, the totals and
 * the confirm button. Enabling the footer restores the saved choice and fills the list through
 * SelectUpTo, while taps on cards arrive in OnItemSelect. Both end in Mark, which first drops
 * cards that can't be selected any more. When the dialog reports completion, Sold flags the chosen
 * cards and empties the list.
 */
using R3;

namespace Quorvin.Scene;

/// Sells new cards at once. Choosing a rarity selects all duplicates up to it, and the choice is saved.
public sealed class SellModeFooterInScoutResult : Component
{
    const string SellModeAutoSelectionKey = "SellModeAutoSelectionKey";

    // Indexed by the saved number of the choice.
    static readonly RarityEnum?[] Highest = [null, RarityEnum.R, RarityEnum.SR];

    readonly List<ScoutResultCharacterItem> selected = [];

    [Layout] readonly ScoutResult scoutResult = null!;
    [Layout] readonly Toggle[] autoSelections = [];
    [Layout] readonly Text selectedCountText = null!, clubBudgetText = null!, pocketMoneyText = null!;
    [Layout] readonly Button confirmButton = null!, clearButton = null!;

    public Action? OnSellDone { get; set; }

    IEnumerable<ScoutResultCharacterItem> Selectable => scoutResult.RemainItems.Where(item => item.IsSelectable);

    protected override void OnCreated()
    {
        foreach (var (i, toggle) in autoSelections.Index()) Own(toggle.Changes.Where(on => on).Subscribe(_ => SelectUpTo(i)));
        clearButton.OnOneClick(Clear);
        confirmButton.OnOneClick(() => CharacterSellConfirmDialog.Open(new()
        {
            selectedItems = [.. selected.Select(item => item.Model.Id)], OnComplete = Sold,
        }));
        // A card may become a favorite in its details, or join the line-up.
        Watch(() => Selectable.Count(), _ => Mark());
    }

    protected override void OnEnabled()
    {
        int choice = Preferences.GetInt(SellModeAutoSelectionKey);
        if (choice < 0 || choice >= Highest.Length) choice = 0; // an unknown choice selects none
        // A toggle that is already on has no change to report, so the list is filled directly.
        // Otherwise switching it on leads to SelectUpTo through the subscription.
        if (autoSelections[choice].IsOn) SelectUpTo(choice);
        else autoSelections[choice].IsOn = true;
    }

    protected override void OnDisabled()
    {
        selected.Clear();
        foreach (var item in scoutResult.RemainItems) item.SetSelection(0, selectable: true);
    }

    void SelectUpTo(int choice)
    {
        Preferences.SetInt(SellModeAutoSelectionKey, choice);
        selected.Clear();
        // Choice 0 has the limit null, and comparing with null gives false, so nothing is taken.
        // Choice 1 takes cards up to R, but none whose isNew is true.
        selected.AddRange(Selectable.Where(item => item.Model.Rarity <= Highest[choice] && item.Model is not Character { isNew: true }));
        Mark();
    }

    public void OnItemSelect(ScoutResultCharacterItem item)
    {
        if (item.IsSold) return;
        if (!item.IsSelectable) PassingNote.Show(Localize.I.Get(item.IsSellable ? "ScoutStaysNeeded" : "ScoutStaysRare"), "InfoToast");
        else if (!selected.Remove(item)) selected.Add(item);
        Mark();
    }

    /// <summary>
    /// Leaves the saved choice alone, so the next enabling selects by it again.
    /// </summary>
    void Clear()
    {
        selected.Clear();
        Mark();
    }

    void Mark()
    {
        // Without this, a call while the footer is inactive would bring back the marks that
        // OnDisabled removed.
        if (!Object.ActiveInTree) return;
        selected.RemoveAll(item => !item.IsSelectable);
        // IndexOf gives -1 for a card that isn't chosen, which becomes 0; the first chosen card
        // gets 1.
        foreach (var item in scoutResult.RemainItems) item.SetSelection(selected.IndexOf(item) + 1, item.IsSelectable);
        selectedCountText.Value = $"{selected.Count}/{Selectable.Count()}";
        // The casts hold because the removal above leaves just selectable items, and IsSelectable
        // requires a Character.
        clubBudgetText.Value = $"{selected.Aggregate(0ul, (sum, item) => sum + CharacterSellPrices.GetClubBudget((Character)item.Model)):N0}";
        pocketMoneyText.Value = $"{selected.Aggregate(0ul, (sum, item) => sum + CharacterSellPrices.GetPocketMoney((Character)item.Model)):N0}";
        confirmButton.OpenUnless(selected.Count > 0 ? null : "NobodyChosenYet");
    }

    void Sold()
    {
        foreach (var item in selected) item.SetSoldFlag(true);
        selected.Clear();
        OnSellDone?.Invoke();
    }
}
