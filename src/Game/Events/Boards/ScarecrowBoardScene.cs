/*
 * Shows the ranking of one scarecrow on a board with two sets of tabs: one picks the ranking type,
 * the other the top lines or those around the player. Both lead to Switch, which records the
 * choice and either redraws from the lines kept per type or requests them first. RedrawBoard reads
 * the recorded choice, so it needs no arguments.
 */
using System.Collections;

namespace Quorvin.Scene;

/// The highest scores against the scarecrow, among all schools and in the feather class.
[TipsTag("match")]
[SceneManifest("ScarecrowBoard", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ScarecrowBoardScene : SceneBase<ScarecrowBoardScene, uint>
{
    sealed record RankingData(int Rank, int Score, RankingBoardItem.Data[] Around, RankingBoardItem.Data[] Top);

    [Layout] readonly TabController tabMenu = null!, rankerMenu = null!;
    [Layout] readonly RankingBoardView rankingBoardView = null!;

    readonly Dictionary<int, RankingData> rankingData = [];
    uint currentScarecrowId;
    int currentType;
    bool showsAround;

    protected override void SceneStart(uint scarecrowId)
    {
        currentScarecrowId = scarecrowId;
        rankingData.Clear();
        var types = SharedConstants.I.scarecrow.rankingType;
        rankerMenu.SetTabClickAction(0, () => Switch(currentType, around: false));
        rankerMenu.SetTabClickAction(1, () => Switch(currentType, around: true));
        tabMenu.SetTabClickAction(0, () => Switch(types.all, showsAround));
        tabMenu.SetTabClickAction(1, () => Switch(types.feather, showsAround));
        tabMenu.SetTab(0);
    }

    void Switch(int type, bool around)
    {
        (currentType, showsAround) = (type, around);
        // Type 0 is the initial value of currentType, before a ranking has been chosen, so there
        // is nothing to request for it.
        if (rankingData.ContainsKey(type)) RedrawBoard();
        else if (type != 0) Run(RequestRanking(type));
    }

    IEnumerator RequestRanking(int type)
    {
        // A ranking that Player still holds and that hasn't expired saves the request.
        if (Player.ScarecrowRanking.Get((uint)type) is not { IsExpired: false })
            yield return NetworkManager.I.RequestSerialAsync(new(new ScarecrowRankingTask(currentScarecrowId, (uint)type))
            {
                OnError = EventNotice.Show,
            });
        // Without a record that holds the player's own entry nothing is stored, so choosing the
        // tab again makes another attempt.
        if (Player.ScarecrowRanking.Get((uint)type)?.RankingRecord is not { userInfo: { } own } record) yield break;
        // A rank below 1 means no place, so there are no lines around it.
        rankingData[type] = new(own.ranked, own.rankingScore, own.ranked < 1 ? [] : BoardLines.Of(record.userAroundRanking, own.ranked, fromOwn: true),
            BoardLines.Of(record.topRanking, 1, fromOwn: false));
        RedrawBoard();
    }

    void RedrawBoard()
    {
        // The player may have changed tabs during a request. The type now chosen may then have no
        // data yet, and the board is left as it is.
        if (!rankingData.TryGetValue(currentType, out var data)) return;
        rankingBoardView.SetSelfData(data.Rank, data.Score);
        rankingBoardView.SetData(showsAround ? data.Around : data.Top);
    }
}
