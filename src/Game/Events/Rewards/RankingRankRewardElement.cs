using System.Numerics;

namespace Quorvin.Scene;

/// The rewards for some places.
public sealed class RankingRankRewardElement : Component
{
    const int Columns = 2;

    [Layout] readonly Text places = null!;
    [Layout] readonly SceneObject rewardBase = null!, youIcon = null!, highlight = null!;
    [Layout] readonly PlaceReward rewardPrefab = null!;

    /// <param name="most">The largest number of rewards for any place, which centers the columns of the whole list.</param>
    public void Init(RankReward reward, bool isHighlight, int most)
    {
        rewardBase.Rect.Position += new Vector2((Columns - most) * rewardPrefab.Object.Rect.Width / 2, 0);
        places.Value = reward.LowerRank == reward.UpperRank ? Localize.I.Format("PlayerLeagueRankFormat", reward.UpperRank)
            : reward.LowerRank == 0 ? Localize.I.Format("RankingRewardFrom", reward.UpperRank)
            : Localize.I.Format("RankingRewardBetween", reward.UpperRank, reward.LowerRank);
        (youIcon.Active, highlight.Active) = (isHighlight, isHighlight);
        foreach (var part in reward.Rewards) rewardPrefab.Object.Copy<PlaceReward>(rewardBase).Show(part);
    }
}
