/*
 * Fills the reward lists for places and for points once, when the scene starts, from the master
 * tables and the numbers in its Argument. After that the tabs only need to change the caption and
 * the score, which Show writes.
 */
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// The rewards of a ranking: for the final place, and for the total of points.
[TipsTag("match")]
[SceneManifest("RankingReward", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class RankingRewardScene : SceneBase<RankingRewardScene, RankingRewardScene.Argument>
{
    /// <param name="Rank">0 without one.</param>
    public sealed record Argument(uint RankingId, int TotalScore, int HighScore, int Rank);

    [Layout] readonly TabController tabMenu = null!;
    [Layout] readonly RankingRankReward rankRewardObj = null!;
    [Layout] readonly RankingPointReward pointRewardObj = null!;
    [Layout] readonly Text ranking = null!, caption = null!, score = null!;

    protected override void SceneStart(Argument? argument)
    {
        // Without an argument there is no ranking to show, so the player is sent to MyPageScene.
        if (argument == null)
        {
            Log.Error("The rewards opened without an event");
            MyPageScene.ChangeScene();
            return;
        }
        int id = (int)argument.RankingId;
        ranking.Value = RankingCommon.GetStringOfValueOrConvertHyphen(argument.Rank, argument.Rank);
        // The places are final from the end of the games on. If the ranking has no master row,
        // they count as not final and no place is marked.
        rankRewardObj.InitContent(RankReward.OfRanking(id), argument.Rank, Master.Ranking.Get(id) is { } row && TimeManager.Now >= row.GameEndAt);
        pointRewardObj.SetRewardData(RankingPointRewardElement.Data.OfRanking(id, argument.TotalScore), "RankingScoreUnit");
        tabMenu.SetTabClickAction(0, () => Show("RankingRewardBest", argument.HighScore));
        tabMenu.SetTabClickAction(1, () => Show("RankingRewardTotal", argument.TotalScore));
        tabMenu.SetTab(0);
    }

    void Show(string key, int value) => (caption.Value, score.Value) = (Localize.I.Get(key), RankingTopScoreListElement.Written(value));
}
