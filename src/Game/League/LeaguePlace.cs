namespace Quorvin.Scene;

static class LeaguePlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("league", _ => Go(SceneOption.ForceClearHistory))
    {
        Rank = () => SharedConstants.I.leagueMatch.youthRankLimit,
        RankDialog = ("LeagueMatchYouthRankLimitTitle", "LeagueMatchYouthRankLimitMessage"),
    });

    /// To the league's tab.
    public static void Go(SceneOption option = SceneOption.None) => OrivelleStairTopSceneProxy.ChangeScene(new() { leagueArgument = new() }, option);
}
