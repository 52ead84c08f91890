/*
 * Builds the reward list when shown and lets the scroll pool fill its rows by index.
 */
using Quorvin.Scene.OrivelleAdventure.Logic;

namespace Quorvin.Dialog;

/// Lists the rewards for discovering all endings, with their deadlines.
public sealed class AdventureEndingCompleteRewardListDialog : DialogBase<AdventureEndingCompleteRewardListDialog>
{
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show()
    {
        // One time stamp serves the whole list, so the rewards are judged at the same moment; the
        // row handler and the count both use this list.
        var rewards = EndingCompleteRewardHelper.GetCompleteRewardDataList(TimeManager.ClientTimeStamp);
        scrollListPool.OnShow += (index, row) => row.Get<AdventureEndingCompleteRewardItemView>()!.Set(rewards[index]);
        scrollListPool.SetItemCount(rewards.Count);
    }
}
