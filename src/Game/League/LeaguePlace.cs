namespace Quorvin.Scene;

static class LeaguePlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("league", _ => Enter(SceneManager.I.CurrentScene as OrivelleStairTopScene))
    {
        Rank = () => SharedConstants.I.leagueMatch.youthRankLimit,
        RankDialog = ("LeagueMatchYouthRankLimitTitle", "LeagueMatchYouthRankLimitMessage"),
    });

    // A player who comes from the steps returns to them, as if she had chosen the tab.
    static void Enter(OrivelleStairTopScene? steps)
    {
        if (steps != null) steps.ChangeTab(OrivelleStairTopScene.RootViewMode.League);
        else Go(SceneOption.ForceClearHistory);
    }

    /// Opens the league's tab.
    public static void Go(SceneOption option = SceneOption.None) => OrivelleStairTopSceneProxy.ChangeScene(new() { leagueArgument = new() }, option);
}
