namespace Quorvin.Scene;

/// The places of the events. "ranking" leads to the current ranking or scarecrow event, or else to the list of events.
static class EventPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("ranking", path => Go(path.Int(1)))
        {
            Rank = () => SharedConstants.I.ranking.youthRankLimit,
            AskedAtHome = () => Player.Scarecrow.Current is { isAggregated: true } scarecrow ? [new ScarecrowDetailTask(scarecrow.id)] : [],
        });
        Places.Add(new("search", _ => Search()) { IsOpen = () => Player.CollectingMobilisation.Current != null });
        Places.Add(new("contest", _ => TeamContestScene.ChangeScene())
        {
            IsOpen = () => Player.TeamContest.Current is { } contest && (contest.InHolding || contest.isAggregated),
        });
    }

    static void Search() => NetworkManager.I.Connect(new(new CollectingMobilisationDetailTask(Player.CollectingMobilisation.Current!.id))
    {
        OnSuccess = () => CollectingMobilizationEventDialog.Open(), OnError = EventNotice.Show,
    });

    static void Go(int? number)
    {
        var known = Player.Mypage.Data?.mypage?.icon.ranking;
        if (number == null && Player.Scarecrow is { Opened: true, Current: { } scarecrow }) ScarecrowTopScene.ChangeScene(scarecrow.id);
        else if ((number ?? (int?)known?.rankingId) is { } id && Master.Ranking.Get(id) is { } ranking && HasPage(ranking, known))
            RankingTopScene.ChangeScene((uint)id);
        else OpenHub();
    }

    // True from the school's first match until the results are removed, except while they are being counted.
    static bool HasPage(Model.Master.Ranking ranking, MypageRanking? known)
    {
        var now = TimeManager.Now;
        bool counting = now > ranking.GameEndAt && known is { isAggregated: false };
        return ranking.GameStartAt <= now && now <= ranking.ResultEndAt && !counting;
    }

    /// Opens the tab that lists all events. Its back button leads home.
    public static void OpenHub() =>
        OrivelleStairTopSceneProxy.ChangeScene(new()
        {
            rootViewMode = OrivelleStairTopScene.RootViewMode.Ranking, rankingArgument = new(),
        }, SceneOption.ForceClearHistory);
}
