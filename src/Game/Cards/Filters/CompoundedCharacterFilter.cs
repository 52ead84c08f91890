/*
 * Copies a Conditions object into toggles, sort labels and status lines, and writes the player's
 * choices back into it. Show has to come before any press, as the buttons work on
 * currentCondition. Sort choices and a reset change that object at once, whereas toggles and
 * status lines are written only by Submit, which then saves and calls OnSubmit. Both directions go
 * through Toggles, which pairs each toggle with its dictionary and key.
 */
using System.Globalization;
using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.Dialog.CharacterSort;

/// Edits how a list of cards is sorted and filtered.
public sealed class CompoundedCharacterFilter : Component
{
    Conditions currentCondition = null!;
    bool isSetting;

    [Layout] readonly Button submitButton = null!, resetButton = null!;
    [Layout] readonly Button sortButtonPriority1 = null!, sortButtonPriority2 = null!, sortButtonPriority3 = null!;
    [Layout] readonly Text sortText1 = null!, sortText2 = null!, sortText3 = null!, statusHint = null!;
    [Layout] readonly SceneObject originalRarityFilter = null!, conditionFilter = null!;
    [Layout] readonly RarityFilterToggleButtonType[] currentRarityButtons = [], originalRarityButtons = [];
    [Layout] readonly ElementFilterToggleButtonType[] elementButtons = [];
    [Layout] readonly ConditionFilterToggleButtonType[] conditionButtons = [];
    [Layout] readonly CharacterStatusFilter characterStatusFilter = null!;
    [Layout] readonly ItemSelectField itemSelectField = null!;

    /// Receives the conditions that the player has confirmed.
    public Action<Conditions>? OnSubmit { get; set; }

    protected override void OnCreated()
    {
        Bind(currentRarityButtons);
        Bind(originalRarityButtons);
        Bind(elementButtons);
        Bind(conditionButtons);
        submitButton.OnOneClick(Submit);
        resetButton.OnOneClick(() =>
        {
            currentCondition.Reset();
            Refresh();
        });
        sortButtonPriority1.OnOneClick(() => SelectSortItem(1, currentCondition.SortPriority1, item => currentCondition.SortPriority1 = item));
        sortButtonPriority2.OnOneClick(() => SelectSortItem(2, currentCondition.SortPriority2, item => currentCondition.SortPriority2 = item));
        sortButtonPriority3.OnOneClick(() => SelectSortItem(3, currentCondition.SortPriority3, item => currentCondition.SortPriority3 = item));
    }

    void Bind<T>(ToggleButtonType<T>[] buttons) where T : struct, Enum
    {
        Toggle[] group = [.. buttons.Select(button => button.Get<Toggle>()!)];
        // Turning a toggle on needs no correction, since it can't leave the group empty.
        foreach (var toggle in group) Own(toggle.Changes.Where(on => !on && !isSetting).Subscribe(_ => Narrow(group, toggle)));
    }

    // While all are on, a press leaves only the pressed one on. When the last one is turned off, all are on again.
    void Narrow(Toggle[] group, Toggle pressed)
    {
        // The pressed toggle is already off here. Of four that were all on, three remain, so only
        // the pressed one is turned on. With two on, one remains and nothing more happens; with
        // one on, none remains and all four go on.
        int others = group.Count(toggle => toggle.IsOn);
        if (others == group.Length - 1) Set(() => { foreach (var toggle in group) toggle.IsOn = toggle == pressed; });
        else if (others == 0) Set(() => { foreach (var toggle in group) toggle.IsOn = true; });
    }

    void Set(Action change)
    {
        // Toggles turned off by the change would otherwise call Narrow again in the middle of the
        // loop, and it would count a half-set group.
        isSetting = true;
        change();
        isSetting = false;
    }

    public void Show(Conditions conditions)
    {
        currentCondition = conditions;
        // A line-up swaps the original rarity group for the conditions group. Toggles still lists
        // the hidden one, so its values come back from Submit unchanged.
        bool forLineUp = conditions.ForPlace;
        (originalRarityFilter.Active, conditionFilter.Active) = (!forLineUp, forLineUp);
        statusHint.Value = Localize.I.Get(conditions.RaisableToo ? "StatusFilterHintRaisable" : "StatusFilterHint");
        Refresh();
    }

    void Refresh()
    {
        // The indexer throws on a missing key, so each dictionary needs an entry for each button's
        // type.
        Set(() => { foreach (var (toggle, filter, value) in Toggles()) toggle.IsOn = filter[value]; });
        ShowSortItems();
        characterStatusFilter.Set(currentCondition.CharacterStatusConditions);
    }

    void ShowSortItems() => (sortText1.Value, sortText2.Value, sortText3.Value) =
        (currentCondition.SortPriority1.Label, currentCondition.SortPriority2.Label, currentCondition.SortPriority3.Label);

    IEnumerable<(Toggle Toggle, Dictionary<int, bool> Filter, int Value)> Toggles() =>
    [
        .. Of(currentRarityButtons, currentCondition.CurrentRarityDict), .. Of(originalRarityButtons, currentCondition.OriginalRarityDict),
        .. Of(elementButtons, currentCondition.ElementDict), .. Of(conditionButtons, currentCondition.ConditionDict),
    ];

    static IEnumerable<(Toggle, Dictionary<int, bool>, int)> Of<T>(ToggleButtonType<T>[] buttons, Dictionary<int, bool> filter) where T : struct, Enum =>
        buttons.Select(button => (button.Get<Toggle>()!, filter, Convert.ToInt32(button.Type, CultureInfo.InvariantCulture)));

    void SelectSortItem(int priority, SortItem current, Action<SortItem> choose)
    {
        // Defence suitability stays on offer outside a line-up while it is the current item, so
        // that IndexOf below finds and marks it.
        var items = SortItemOrder.Order.Where(item => item switch
        {
            SortItem.RankingCharacterBonus => currentCondition.ForRanking,
            SortItem.DefenceSuitability => currentCondition.ForPlace || item == current,
            _ => true,
        }).ToList();
        itemSelectField.SelectItemProcess(Localize.I.Format("SortSelectTitle", priority), items.Select(item => item.Label), items.IndexOf(current), index =>
        {
            choose(items[index]);
            ShowSortItems();
        });
    }

    void Submit()
    {
        foreach (var (toggle, filter, value) in Toggles()) filter[value] = toggle.IsOn;
        // Conditions returns a new list, so the stored one can be emptied and refilled in place.
        var wanted = characterStatusFilter.Conditions;
        currentCondition.CharacterStatusConditions.Clear();
        currentCondition.CharacterStatusConditions.AddRange(wanted);
        currentCondition.SavePrefs();
        OnSubmit?.Invoke(currentCondition);
    }
}
