using Quorvin.Scene.OrivelleAdventure.Logic;

namespace Quorvin.Dialog;

/// What waits for those who know all endings, and until when.
public sealed class AdventureEndingCompleteRewardListDialog : DialogBase<AdventureEndingCompleteRewardListDialog>
{
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show()
    {
        var rewards = EndingCompleteRewardHelper.GetCompleteRewardDataList(TimeManager.ClientTimeStamp);
        scrollListPool.OnShow += (index, row) => row.Get<AdventureEndingCompleteRewardItemView>()!.Set(rewards[index]);
        scrollListPool.SetItemCount(rewards.Count);
    }
}
