using System.Collections;
using Quorvin.Adventure;
using Quorvin.Adventure.Operation;
using R3;

namespace Quorvin.Dialog;

/// Packs before a journey. Answers once the server knows what goes along.
public sealed class AdventureSupportItemToBringDialog : DialogBase<AdventureSupportItemToBringDialog, int, bool>
{
    const int TapSe = 6;

    readonly List<GiftableReward> selectedItems = [];

    [Layout] readonly RewardWithDetailView rewardWithDetailView = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button submitButton = null!;

    int maxCount;

    protected override void OnCreated()
    {
        rewardWithDetailView.OnSelect = OnSelectItem;
        submitButton.OnOneClick(() => OnClickSubmit(selectedItems));
    }

    public override void Show(int maxItemCountToBring)
    {
        maxCount = maxItemCountToBring;
        descriptionText.Value = Localize.I.Format("OrivelleAdventureSupportItemToBringDescription", maxCount);
        rewardWithDetailView.Show(SelectSupportItemsToBringOperation.Tools, isFirstItemSelectOnShow: false);
    }

    void OnSelectItem(GiftableReward item)
    {
        if (!selectedItems.Remove(item))
        {
            if (selectedItems.Count == maxCount) return;
            selectedItems.Add(item);
        }
        foreach (var button in rewardWithDetailView.ActiveIconButtons) button.SetSelected(selectedItems.Contains(button.Reward!));
        rewardWithDetailView.ShowDetail(item);
        AudioManager.I.PlaySe(TapSe);
    }

    void OnClickSubmit(List<GiftableReward> items)
    {
        if (items.Count > 0) Run(BringItem(items));
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("Confirm"), Localize.I.Get("OrivelleAdventureSupportItemToBringEmptyItemConfirmDescription"))
            .Where(yes => yes).Subscribe(_ => Run(BringItem([])));
    }

    IEnumerator BringItem(List<GiftableReward> items)
    {
        yield return SelectSupportItemsToBringOperation.BringItem(items);
        if (AdventureManager.I.GameCycle.GoesOn) Close(true);
    }

    protected override void OnBackEvent() => OnClickSubmit([]);
}
