/*
 * Builds the list anew on each InitContent, with one copy of rewardElement for each range of
 * places, then scrolls to the range that holds the school's rank if there is one to mark.
 */
namespace Quorvin.Scene;

/// The rewards by place. The school's own is marked once it is final.
public sealed class RankingRankReward : Component
{
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject rewardElement = null!;

    /// <param name="isResultTerm">The places are final.</param>
    public void InitContent(IReadOnlyList<RankReward> rewards, int myRank, bool isResultTerm)
    {
        if (rewards.Count == 0) Log.Error("The ranking has no rewards");
        var content = list.Content!;
        content.Object.DestroyChildren();
        SceneObject? own = null;
        foreach (var reward in rewards)
        {
            var element = rewardElement.Copy<RankingRankRewardElement>(content.Object);
            bool isOurs = isResultTerm && myRank > 0 && reward.Includes(myRank);
            element.Object.Active = true;
            element.Init(reward, isOurs, rewards.Max(other => other.Rewards.Count));
            if (isOurs) own = element.Object;
        }
        if (own == null) return;
        // The new elements need their layout before the heights below are read.
        World.Current.Arranger.Rebuild(content.Object);
        // The fifth element at height 100 asks for 400, but content of 900 in a list of 600
        // scrolls only to 300.
        content.Position = content.Position with { Y = Math.Clamp(own.SiblingIndex * own.Rect.Height, 0, Math.Max(0, content.Height - list.Rect.Height)) };
    }
}
