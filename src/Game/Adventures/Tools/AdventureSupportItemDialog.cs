/*
 * Shows the tools held in AdventureManager, either to look at or to use one on the current square.
 * The flag given to Show decides on the filter, the buttons and the text for an empty list.
 * Selecting an entry stores it for UseItem, which asks the server and closes with true on success;
 * the close and cancel buttons answer false.
 */
using Quorvin.Adventure;

namespace Quorvin.Dialog;

/// The company's tools. Where a tool can be used, only usable ones are shown. Answers whether one was used.
public sealed class AdventureSupportItemDialog : DialogBase<AdventureSupportItemDialog, bool, bool>
{
    [Layout] readonly RewardWithDetailView rewardWithDetailView = null!;
    [Layout] readonly Text emptyText = null!;
    [Layout] readonly Button closeButton = null!, cancelButton = null!, useButton = null!;

    /// <summary>
    /// Null until OnSelectItem runs; the use button is disabled until then.
    /// </summary>
    GiftableReward? selectedItem;

    protected override void OnCreated()
    {
        rewardWithDetailView.OnSelect = OnSelectItem;
        closeButton.OnOneClick(() => Close(false));
        cancelButton.OnOneClick(() => Close(false));
        useButton.OnOneClick(() => UseItem(selectedItem!));
    }

    public override void Show(bool canUse)
    {
        var square = AdventureManager.I.CurrentAdventureSquare;
        // Without canUse everything passes. With it, a tool that has no Effect yields null, which
        // is not true, and is left out.
        var shown = AdventureManager.I.Items.Where(item => !canUse || item.Tool?.Effect?.CanUse(square) == true)
            .Select(item => new GiftableReward(item)).ToList();
        emptyText.Value = shown.Count > 0 ? "" : Localize.I.Get(canUse ? "OrivelleAdventureSupportItemEmptyToUse" : "OrivelleAdventureSupportItemEmpty");
        (closeButton.Object.Active, cancelButton.Object.Active, useButton.Object.Active) = (!canUse, canUse, canUse);
        // Has to precede the Show below: selecting the first item leads to OnSelectItem, which
        // enables the button again. With an empty list it stays disabled.
        useButton.Interactable = false;
        rewardWithDetailView.Show(shown, isFirstItemSelectOnShow: true);
        rewardWithDetailView.Object.Active = shown.Count > 0;
    }

    void OnSelectItem(GiftableReward item)
    {
        selectedItem = item;
        useButton.Interactable = true;
        foreach (var button in rewardWithDetailView.ActiveIconButtons) button.SetSelected(button.Reward == item);
        rewardWithDetailView.ShowDetail(item);
    }

    void UseItem(GiftableReward item)
    {
        var task = new AdventureSquareItemUseTask(item.giftableId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // Resource and square are stored before closing, because the caller may read them
                // as soon as it gets the answer, as SupportItemButtonUnit does in Reload.
                AdventureManager.I.SetResource(task.Response!.resource);
                AdventureManager.I.SetCurrentSquareInfo(task.Response.square);
                Close(true);
            },
        });
    }
}
