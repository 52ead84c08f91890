using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// How strong an opponent on the steps is when the player meets her.
public static class RivalStrength
{
    // The strength of an opponent when the player meets her, relative to the player's best team. A good player beats a worthy
    // opponent in two of three games, and a player who skips the match in half of them. Every third opponent is stronger,
    // which good orders compensate. In the first chapter, all but the last are beginners, too.
    const double Beginning = 0.95, Worthy = 0.99, Strong = 1.03;

    const double NearlyThere = 1.01;

    static readonly int[] StrongInChapter = [4, 7, 10];

    // How much a club improves while it plays a chapter: a good club a little, a new one much more.
    const double LeastGrowth = 0.05, GoodClub = 23_000;
    const int GamesOfChapter = 10;

    /// The strength that players see. It is fixed when the player first sees the opponent, so that training helps. After a victory, it is reset.
    public static int Of(Call c, OrivelleStairsGameStage stage)
    {
        int first = Fixtures.SchoolOf(c.Content, stage).PointsBy(c.Content);
        var record = c.Save.Stair.stages.GetValueOrDefault(stage.id);
        if (!Stairs.IsMain(stage.chapterId)) return AtFestival(c, stage, first);
        if (record is { cleared: true }) return first;
        if (record is { metStrength: > 0 and var met }) return met;
        int strength = Math.Max(first, (int)(ShareOf(c, stage) * ExpectedClub(c, stage, isOpen: record != null)));
        if (record != null) record.metStrength = strength;
        return strength;
    }

    // The opponents of a festival come every day, and get stronger with the club up to the limit for the next one that costs only stamina.
    static int AtFestival(Call c, OrivelleStairsGameStage stage, int first)
    {
        var harder = Master.OrivelleStairsGameStage.FirstOrDefault(other => other.chapterId == stage.chapterId && other.id > stage.id
            && other.Price?.IsAct() == true);
        int next = harder == null ? int.MaxValue : Fixtures.SchoolOf(c.Content, harder).PointsBy(c.Content);
        return Math.Max(first, Math.Min(next, (int)(Worthy * Townspeople.BestTeamOf(c))));
    }

    /// The strength that a beaten school had when the player met it, if it is weaker now. Otherwise 0.
    public static int WhenBeaten(Call c, OrivelleStairsGameStage stage) =>
        c.Save.Stair.stages.GetValueOrDefault(stage.id) is { cleared: true, metStrength: var met } && met > Of(c, stage) ? met : 0;

    // The strength that the club will probably have at a later stage. The opponent is never stronger than announced.
    // In the first chapter no prediction is possible, because every new girl changes the club.
    static double ExpectedClub(Call c, OrivelleStairsGameStage stage, bool isOpen)
    {
        int now = Townspeople.BestTeamOf(c);
        if (Stairs.IsFirst(c, stage.chapterId) || c.Save.Stair.chapters.GetValueOrDefault(stage.chapterId) is not { } chapter) return now;
        if (chapter.clubStrength == 0) chapter.clubStrength = now;
        double growth = Math.Max(LeastGrowth, 1 - chapter.clubStrength / GoodClub),
            expected = chapter.clubStrength * (1 + growth * (NumberOf(stage) - 1) / GamesOfChapter);
        return isOpen ? Math.Min(now, expected) : expected;
    }

    static double ShareOf(Call c, OrivelleStairsGameStage stage) =>
        Stairs.IsFirst(c, stage.chapterId) ? NumberOf(stage) == GamesOfChapter ? Worthy : Beginning
            : StrongInChapter.Contains(NumberOf(stage)) ? Strong : Worthy;

    // Counts the games of a chapter, starting at 1.
    static int NumberOf(OrivelleStairsGameStage stage) => stage.id % 100;

    /// The recommended strength against this school.
    public static int Recommended(int strength) => (int)(strength / Worthy);

    /// The rank for that strength, or 0. If only a few points are missing, it is the club's current rank.
    public static int RecommendedGrade(Call c, OrivelleStairsGameStage stage)
    {
        int grade = GradeFor(c, stage), club = Townspeople.BestTeamOf(c), wanted = Master.TeamGradeScore.GetMinimumGradeScore(grade);
        return wanted > club && wanted <= club * NearlyThere ? (int)Master.TeamGradeScore.GetTeamGrade(club) : grade;
    }

    static int GradeFor(Call c, OrivelleStairsGameStage stage)
    {
        if (!Stairs.IsMain(stage.chapterId)) return (int)Master.TeamGradeScore.GetTeamGrade(Recommended(Of(c, stage)));
        int known = Master.OrivelleStairsGameStageTeamGradeScoreRecommendation.Get(stage.id)?.teamGradeScoreId ?? 0, strength = Of(c, stage);
        return known == 0 || strength == Fixtures.SchoolOf(c.Content, stage).PointsBy(c.Content) ? known
            : (int)Master.TeamGradeScore.GetTeamGrade(Recommended(strength));
    }
}
