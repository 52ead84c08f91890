using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The opponent of a stage, with place and weather.
public static class Fixtures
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

    public static Fixture Of(GameContent content, OrivelleStairsGameStage stage) =>
        content.Table<Fixture>().Get(stage.matchId) ?? throw new InvalidOperationException($"Stage {stage.id} has no match");

    public static School SchoolOf(GameContent content, OrivelleStairsGameStage stage) =>
        content.Table<School>().Get(Of(content, stage).schoolId) ?? throw new InvalidOperationException($"Stage {stage.id} has no opponent");

    public static MatchDetail Detail(GameContent content, OrivelleStairsGameStage stage)
    {
        var detail = Detail(content, Of(content, stage).id);
        detail.matchGradeEvaluateGroupId = (uint)stage.matchGradeEvaluateGroupId;
        detail.resourceAmount = stage.Price?.amount ?? 0;
        detail.orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId;
        return detail;
    }

    /// The match as the player will play it: the opponent's starting pitcher may be resting.
    public static MatchDetail Detail(Call c, OrivelleStairsGameStage stage)
    {
        var detail = DetailOfTeam(c, stage);
        if (IsStarterResting(c.Save.Stair.stages.GetValueOrDefault(stage.id))) RestStarter(detail.order!);
        return detail;
    }

    /// If two victories in a row are required, the starting pitcher of the first game rests on the bench in the second, and also after a draw.
    public static bool IsStarterResting(StageRecord? record) => record is { streak: > 0, cleared: false } or { drawn: true, cleared: false };

    static void RestStarter(MatchDetailOrder order)
    {
        var starter = order.characters.Find(girl => girl.position == (int)Position.Index.Pitcher);
        var other = order.characters.Find(girl => girl.position == (int)Position.Index.Bench && girl.pitcherTurn == (int)Position.PitcherTurn.Relief);
        if (starter == null || other == null) return;
        (starter.battingOrder, starter.position, starter.pitcherTurn, other.battingOrder, other.position, other.pitcherTurn) =
            (other.battingOrder, other.position, other.pitcherTurn, starter.battingOrder, starter.position, starter.pitcherTurn);
    }

    static MatchDetail DetailOfTeam(Call c, OrivelleStairsGameStage stage)
    {
        var (detail, school, strength) = (AsMet(c, Detail(c.Content, stage), Of(c.Content, stage).id), SchoolOf(c.Content, stage), StrengthOf(c, stage));
        if (strength > school.PointsBy(c.Content))
        {
            detail.order = TrainedTeam(c.Content, school, strength) ?? c.Content.OtherSchools.Trained(SquadAgainst(c, school), strength);
            detail.order.isPvp = false;     // the abilities of opponents on the steps are hidden
        }
        // Levels can only approximate the strength, but every screen has to show the same number.
        detail.order!.teamGradeScore = strength;
        return detail;
    }

    /// Null if the school has girls of the player's club.
    public static MatchDetailOrder? TrainedTeam(GameContent content, School school, int strength) => school.Roster is not { } roster ? null
        : content.OtherSchools.TeamOf(new(school.id, school.name, school.suffix, school.localId, school.strength, roster), strength);

    /// The strength that players see. It is fixed when the player first sees the opponent, so that training helps. After a victory, it is reset.
    public static int StrengthOf(Call c, OrivelleStairsGameStage stage)
    {
        int first = SchoolOf(c.Content, stage).PointsBy(c.Content);
        var record = c.Save.Stair.stages.GetValueOrDefault(stage.id);
        if (!Stairs.IsMain(stage.chapterId)) return AtFestival(c, stage, first);
        if (record is { cleared: true }) return first;
        if (record is { metStrength: > 0 and var met }) return met;
        int strength = Math.Max(first, (int)(ShareOf(c, stage) * ClubAt(c, stage, isOpen: record != null)));
        if (record != null) record.metStrength = strength;
        return strength;
    }

    // The opponents of a festival come every day, and get stronger with the club up to the limit for the next one that costs only stamina.
    static int AtFestival(Call c, OrivelleStairsGameStage stage, int first)
    {
        var harder = Master.OrivelleStairsGameStage.FirstOrDefault(other => other.chapterId == stage.chapterId && other.id > stage.id
            && other.Price?.IsAct() == true);
        int next = harder == null ? int.MaxValue : SchoolOf(c.Content, harder).PointsBy(c.Content);
        return Math.Max(first, Math.Min(next, (int)(Worthy * Townspeople.BestTeamOf(c))));
    }

    /// The strength that a beaten school had when the player met it, if it is weaker now. Otherwise 0.
    public static int BeatenStrength(Call c, OrivelleStairsGameStage stage) =>
        c.Save.Stair.stages.GetValueOrDefault(stage.id) is { cleared: true, metStrength: var met } && met > StrengthOf(c, stage) ? met : 0;

    // The strength that the club will probably have at a later stage. The opponent is never stronger than announced.
    // In the first chapter no prediction is possible, because every new girl changes the club.
    static double ClubAt(Call c, OrivelleStairsGameStage stage, bool isOpen)
    {
        int now = Townspeople.BestTeamOf(c);
        if (Stairs.IsFirst(c, stage.chapterId) || c.Save.Stair.chapters.GetValueOrDefault(stage.chapterId) is not { } chapter) return now;
        if (chapter.clubStrength == 0) chapter.clubStrength = now;
        double growth = Math.Max(LeastGrowth, 1 - chapter.clubStrength / GoodClub),
            expected = chapter.clubStrength * (1 + growth * (stage.id % 100 - 1) / GamesOfChapter);
        return isOpen ? Math.Min(now, expected) : expected;
    }

    static double ShareOf(Call c, OrivelleStairsGameStage stage) =>
        Stairs.IsFirst(c, stage.chapterId) ? stage.id % 100 == GamesOfChapter ? Worthy : Beginning : StrongInChapter.Contains(stage.id % 100) ? Strong : Worthy;

    /// True for games of the steps until they are won, except those that require a certain score, and for all festivals.
    public static bool StaysOpen(Call c, OrivelleStairsGameStage stage) => !Stairs.IsMain(stage.chapterId)
        || c.Save.Stair.stages.GetValueOrDefault(stage.id) is not { cleared: true } && stage.WinCondition is not { matchWinConditionId: > 0 };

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
        if (!Stairs.IsMain(stage.chapterId)) return (int)Master.TeamGradeScore.GetTeamGrade(Recommended(StrengthOf(c, stage)));
        int known = Master.OrivelleStairsGameStageTeamGradeScoreRecommendation.Get(stage.id)?.teamGradeScoreId ?? 0, strength = StrengthOf(c, stage);
        return known == 0 || strength == SchoolOf(c.Content, stage).PointsBy(c.Content) ? known
            : (int)Master.TeamGradeScore.GetTeamGrade(Recommended(strength));
    }

    public static MatchDetail Detail(Call c, int match) => AsMet(c, Detail(c.Content, match), match);

    static MatchDetail AsMet(Call c, MatchDetail detail, int match)
    {
        var school = c.Content.Table<School>().Get(c.Content.Table<Fixture>().Get(match)!.schoolId)!;
        if (school.Roster == null) detail.order = Orders.Of(c.Content, SquadAgainst(c, school));
        return detail;
    }

    // If the school has girls of the player's club, those in the player's line-up are replaced.
    static Squad SquadAgainst(Call c, School school) =>
        StandIns.Replace(school.Squad, [.. c.Save.Team.Characters.Select(member => c.Save.Cards.Look(member.id)?.CharacterProfileId ?? 0)]);

    /// A match outside of the stages.
    public static MatchDetail Detail(GameContent content, int match)
    {
        var fixture = content.Table<Fixture>().Get(match)!;
        var school = content.Table<School>().Get(fixture.schoolId)!;
        return new()
        {
            schoolName = school.name,
            schoolSuffix = school.suffix,
            batFirst = fixture.batFirst,
            stadiumId = fixture.stadiumId,
            weather = fixture.weather,
            calledInning = fixture.calledInning,
            order = Orders.Of(content, school),
        };
    }
}
