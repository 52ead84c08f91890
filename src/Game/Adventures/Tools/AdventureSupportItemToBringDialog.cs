using System.Collections;
using Quorvin.Adventure;
using Quorvin.Adventure.Operation;

namespace Quorvin.Dialog;

/// Packs before a journey. True once the server knows what goes along.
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

    /// Also tells of a tool for which there is no room: who reads it may leave another at home.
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

    /// The journey can wait.
    protected override void OnBackEvent() => Close(false);
}
