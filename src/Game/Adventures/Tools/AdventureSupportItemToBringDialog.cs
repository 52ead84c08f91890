using System.Collections;
using Quorvin.Adventure;
using Quorvin.Adventure.Operation;

namespace Quorvin.Dialog;

/// Chooses the tools for a journey. Answers true once the server has accepted them.
public sealed class AdventureSupportItemToBringDialog : DialogBase<AdventureSupportItemToBringDialog, int, bool>
{
    readonly List<GiftableReward> selectedItems = [];

    [Layout] readonly RewardWithDetailView rewardWithDetailView = null!;
    [Layout] readonly Text descriptionText = null!, submitText = null!;
    [Layout] readonly Button submitButton = null!;

    int maxCount;

    protected override void OnCreated()
    {
        rewardWithDetailView.OnSelect = OnSelectItem;
        submitButton.OnOneClick(() => Run(BringItem()));
        Watch(() => selectedItems.Count == 0, nothing => submitText.Key = nothing ? "JourneySetOutWithNothing" : "JourneySetOut");
    }

    public override void Show(int maxItemCountToBring)
    {
        maxCount = maxItemCountToBring;
        descriptionText.Value = Localize.I.Format("OrivelleAdventureSupportItemToBringDescription", maxCount);
        rewardWithDetailView.Show(SelectSupportItemsToBringOperation.Tools, isFirstItemSelectOnShow: false);
    }

    /// A tool for which there is no room is described, too, so that the player can decide to swap it for another.
    void OnSelectItem(GiftableReward item)
    {
        rewardWithDetailView.ShowDetail(item);
        AudioManager.I.PlaySe(Sound.Press);
        if (!selectedItems.Remove(item))
        {
            if (selectedItems.Count == maxCount)
            {
                PassingNote.Show(Localize.I.Get("JourneyBagFull"), "InfoToast");
                return;
            }
            selectedItems.Add(item);
        }
        foreach (var button in rewardWithDetailView.ActiveIconButtons) button.SetSelected(selectedItems.Contains(button.Reward!));
    }

    IEnumerator BringItem()
    {
        yield return SelectSupportItemsToBringOperation.BringItem(selectedItems);
        if (AdventureManager.I.GameCycle.GoesOn) Close(true);
    }

    /// The player can start the journey later.
    protected override void OnBackEvent() => Close(false);
}
