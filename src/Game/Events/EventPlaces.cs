namespace Quorvin.Scene;

/// The ranking or the scarecrow, whichever is on: "ranking", also with the number of a ranking. The steps tell of what comes next.
static class EventPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("ranking", _ => Go())
    {
        Rank = () => SharedConstants.I.ranking.youthRankLimit,
        AskedAtHome = () => Player.Scarecrow.Current is { isAggregated: true } scarecrow ? [new ScarecrowDetailTask(scarecrow.id)] : [],
    });

    static void Go()
    {
        if (Player.Scarecrow is { Opened: true, Current: { } scarecrow }) ScarecrowTopScene.ChangeScene(scarecrow.id);
        else if (Player.Mypage.Data?.mypage?.icon.ranking is { rankingId: not 0 and var id } && Master.Ranking.Get((int)id) is { } ranking
            && TimeManager.Now <= ranking.GameEndAt) RankingTopScene.ChangeScene(id);
        else OpenHub();
    }

    /// The tab of the steps at which all events are announced. The way back from there leads home, not to the page that was left for it.
    public static void OpenHub() =>
        OrivelleStairTopSceneProxy.ChangeScene(new()
        {
            rootViewMode = OrivelleStairTopScene.RootViewMode.Ranking, rankingArgument = new(),
        }, SceneOption.ForceClearHistory);
}
