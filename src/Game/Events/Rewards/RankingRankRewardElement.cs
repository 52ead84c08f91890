namespace Quorvin.Scene;

/// The rewards for some places.
public sealed class RankingRankRewardElement : Component
{
    [Layout] readonly Text places = null!;
    [Layout] readonly SceneObject rewardBase = null!, youIcon = null!, highlight = null!;
    [Layout] readonly PlaceReward rewardPrefab = null!;

    public void Init(RankReward reward, bool isHighlight)
    {
        places.Value = reward.LowerRank == reward.UpperRank ? Localize.I.Format("PlayerLeagueRankFormat", reward.UpperRank)
            : reward.LowerRank == 0 ? Localize.I.Format("RankingRewardFrom", reward.UpperRank)
            : Localize.I.Format("RankingRewardBetween", reward.UpperRank, reward.LowerRank);
        (youIcon.Active, highlight.Active) = (isHighlight, isHighlight);
        foreach (var part in reward.Rewards) rewardPrefab.Object.Copy<PlaceReward>(rewardBase).Show(part);
    }
}
