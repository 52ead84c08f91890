/*
 * Requests the records of one ranking and, once they have arrived, builds two boards from them:
 * the schools around the player's and the top ones. Both are kept by the tab actions, so changing
 * tabs sends no further request.
 */
namespace Quorvin.Scene;

/// The schools of a ranking with their places.
[TipsTag("match")]
[SceneManifest("RankingBoard", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class RankingBoardScene : SceneBase<RankingBoardScene, uint>
{
    enum ViewMode { NearRankers, TopRankers }

    [Layout] readonly TabController tabMenu = null!;
    [Layout] readonly RankingBoardView rankingBoardView = null!;

    protected override void SceneStart(uint rankingId) =>
        NetworkManager.I.Connect(new(new RankingRecordsTask(rankingId)) { OnSuccess = () => OnRequestFinished(rankingId), OnError = EventNotice.Show });

    void OnRequestFinished(uint rankingId)
    {
        if (Player.RankingRecord.Get(rankingId) is not { userInfo: { } own } record)
        {
            Log.Warning("The ranking didn't come");
            return;
        }
        rankingBoardView.SetSelfData(own.ranked, own.rankingScore);
        // A rank below 1 gives no place to count from, so this board stays empty. Otherwise ranks
        // are counted from the player's own line: at rank 57 with two better scores above it, the
        // board starts at 55.
        var around = own.ranked < 1 ? [] : BoardLines.Of(record.userAroundRanking, own.ranked, fromOwn: true);
        var top = BoardLines.Of(record.topRanking, 1, fromOwn: false);
        tabMenu.SetTabClickAction((int)ViewMode.NearRankers, () => rankingBoardView.SetData(around));
        tabMenu.SetTabClickAction((int)ViewMode.TopRankers, () => rankingBoardView.SetData(top));
        tabMenu.SetTab((int)(own.ranked < 1 ? ViewMode.TopRankers : ViewMode.NearRankers));
    }
}
