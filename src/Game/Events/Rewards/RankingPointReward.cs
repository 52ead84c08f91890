namespace Quorvin.Scene;

/// The rewards for a total: points of a ranking, or rounds against the scarecrow. The list starts at the next one.
public sealed class RankingPointReward : Component
{
    [Layout] readonly ScrollListPool scrollList = null!;

    IReadOnlyList<RankingPointRewardElement.Data> rewardDatas = [];
    string unit = "";

    protected override void OnCreated() => scrollList.OnShow += (index, item) => item.Get<RankingPointRewardElement>()!.SetData(rewardDatas[index], unit);

    public void SetRewardData(IEnumerable<RankingPointRewardElement.Data> rewards, string unitKey)
    {
        (rewardDatas, unit) = ([.. rewards], Localize.I.Get(unitKey));
        scrollList.SetItemCount(rewardDatas.Count);
        if (rewardDatas.TakeWhile(reward => reward.Acquired).Count() is var next && next > 0 && next < rewardDatas.Count)
            scrollList.Get<ScrollView>()!.Content!.Position = scrollList.GetItemPosition(next);
    }
}
