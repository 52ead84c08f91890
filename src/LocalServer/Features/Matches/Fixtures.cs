using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who waits on a stage, where and in what weather.
public static class Fixtures
{
    // How strong a school has become when the player meets it, as a part of her best team. Whoever orders well beats a worthy one in two
    // of three games, and whoever only wants the result in half of them. Every third is stronger, and orders make up for it. In the first
    // chapter all but the last are beginners like her.
    const double Beginning = 0.95, Worthy = 0.99, Strong = 1.03;

    const double NearlyThere = 1.01;

    static readonly int[] StrongInChapter = [4, 7, 10];

    // What a club gains while it plays a chapter: a good one a little, a young one all the more, the further it is from being good.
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

    /// The same against the team that the player meets.
    public static MatchDetail Detail(Call c, OrivelleStairsGameStage stage)
    {
        var detail = DetailOfTeam(c, stage);
        if (IsStarterResting(c.Save.Stair.stages.GetValueOrDefault(stage.id))) RestStarter(detail.order!);
        return detail;
    }

    /// Where two wins in a row are asked for, who has pitched the first game waits on the bench in the second. So does who has pitched a draw.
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
            detail.order.isPvp = false;     // a rival of the steps has secrets
        }
        // Whole levels come only near it, and every screen has to name the same.
        detail.order!.teamGradeScore = strength;
        return detail;
    }

    /// None where girls of the club play.
    public static MatchDetailOrder? TrainedTeam(GameContent content, School school, int strength) => school.Roster is not { } roster ? null
        : content.OtherSchools.TeamOf(new(school.id, school.name, school.suffix, school.localId, school.strength, roster), strength);

    /// As players see it. A school that was seen stays as it was then, so that training helps. Once beaten, it is as at first.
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

    // They come every day, and follow the club until it is a match for the next one that takes no more than stamina.
    static int AtFestival(Call c, OrivelleStairsGameStage stage, int first)
    {
        var harder = Master.OrivelleStairsGameStage.FirstOrDefault(other => other.chapterId == stage.chapterId && other.id > stage.id
            && other.Price?.IsAct() == true);
        int next = harder == null ? int.MaxValue : SchoolOf(c.Content, harder).PointsBy(c.Content);
        return Math.Max(first, Math.Min(next, (int)(Worthy * Townspeople.BestTeamOf(c))));
    }

    /// A school that has been beaten no longer comes as strong as it was then. 0 for all others.
    public static int BeatenStrength(Call c, OrivelleStairsGameStage stage) =>
        c.Save.Stair.stages.GetValueOrDefault(stage.id) is { cleared: true, metStrength: var met } && met > StrengthOf(c, stage) ? met : 0;

    // Who waits further up is announced for the club that will come there, and never is stronger than that when it comes.
    // In the first chapter nobody can tell: every girl who joins makes the club another one.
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

    /// Games of the steps until they are won, but for those that ask for a certain score. At festivals all.
    public static bool StaysOpen(Call c, OrivelleStairsGameStage stage) => !Stairs.IsMain(stage.chapterId)
        || c.Save.Stair.stages.GetValueOrDefault(stage.id) is not { cleared: true } && stage.WinCondition is not { matchWinConditionId: > 0 };

    /// How strong a team should be that meets a school of this strength.
    public static int Recommended(int strength) => (int)(strength / Worthy);

    /// The rank of such a team, or 0. Nobody is sent to train for a few points: then it's the rank that the club has.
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

    // Where girls of the club play, those of the player's line-up can't.
    static Squad SquadAgainst(Call c, School school) =>
        StandIns.Replace(school.Squad, [.. c.Save.Team.Characters.Select(member => c.Save.Cards.Look(member.id)?.CharacterProfileId ?? 0)]);

    /// A match that belongs to no stage.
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
