/*
 * Registers the tournament as a place that can be opened by name, before the first scene. The rank
 * limit is a function, so the shared constants are read only when it is called.
 */
namespace Quorvin.Scene.Competition;

static class CompetitionPlace
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("competition", _ => CompetitionTopScene.ChangeScene())
    {
        Rank = () => SharedConstants.I.competition.youthRankLimit,
        RankDialog = ("StairTabCompetition", "CompetitionYouthRankLimitMessage"),
    });
}
