using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who waits on a stage, where and in what weather.
public static class Fixtures
{
    // Of the player's best team. A school that has waited long has trained, too: without orders the player beats it in three of five games.
    const double Worthy = 0.94;

    public static Fixture Of(GameContent content, OrivelleStairsGameStage stage) =>
        content.Table<Fixture>().Get(stage.matchId) ?? throw new InvalidOperationException($"Stage {stage.id} has no match");

    public static School SchoolOf(GameContent content, OrivelleStairsGameStage stage) =>
        content.Table<School>().Get(Of(content, stage).schoolId) ?? throw new InvalidOperationException($"Stage {stage.id} has no opponent");

    public static MatchDetail Detail(GameContent content, OrivelleStairsGameStage stage)
    {
        var detail = Detail(content, Of(content, stage).id);
        detail.matchGradeEvaluateGroupId = (uint)stage.matchGradeEvaluateGroupId;
        detail.resourceAmount = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId)?.amount ?? 0;
        detail.orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId;
        return detail;
    }

    /// The same against the team that the player meets.
    public static MatchDetail Detail(Call c, OrivelleStairsGameStage stage)
    {
        var (detail, school, strength) = (AsMet(c, Detail(c.Content, stage), Of(c.Content, stage).id), SchoolOf(c.Content, stage), StrengthOf(c, stage));
        if (strength > school.PointsBy(c.Content) && school.Roster is { } roster)
            detail.order = c.Content.OtherSchools.TeamOf(new(school.id, school.name, school.suffix, school.localId, school.strength, roster), strength);
        return detail;
    }

    /// As players see it. Once beaten, a school stays as it was at first.
    public static int StrengthOf(Call c, OrivelleStairsGameStage stage)
    {
        int first = SchoolOf(c.Content, stage).PointsBy(c.Content);
        bool hasTrained = c.Save.User.loginDaysCount > 1 && Stairs.IsMain(stage.chapterId) && !Stairs.IsFirst(c, stage.chapterId)
            && c.Save.Stair.stages.GetValueOrDefault(stage.id) is not { cleared: true };
        return hasTrained ? Math.Max(first, (int)(Worthy * Townspeople.BestTeamOf(c))) : first;
    }

    /// The rank that a team should have there, or 0. Who has trained with the club asks for the club's best.
    public static int RecommendedGrade(Call c, OrivelleStairsGameStage stage)
    {
        int known = Master.OrivelleStairsGameStageTeamGradeScoreRecommendation.Get(stage.id)?.teamGradeScoreId ?? 0, strength = StrengthOf(c, stage);
        return known == 0 || strength == SchoolOf(c.Content, stage).PointsBy(c.Content) ? known
            : Math.Max(known, (int)Master.TeamGradeScore.GetTeamGrade(Townspeople.BestTeamOf(c)));
    }

    public static MatchDetail Detail(Call c, int match) => AsMet(c, Detail(c.Content, match), match);

    // Where girls of the club play, those of the player's team can't.
    static MatchDetail AsMet(Call c, MatchDetail detail, int match)
    {
        var school = c.Content.Table<School>().Get(c.Content.Table<Fixture>().Get(match)!.schoolId)!;
        if (school.Roster != null) return detail;
        var playing = c.Save.Team.Characters.Select(member => c.Save.Cards.Look(member.id)?.CharacterProfileId ?? 0);
        detail.order = Orders.Of(c.Content, StandIns.Replace(school.Squad, [.. playing], [.. c.Save.Cards.All.Select(card => card.CharacterProfileId)]));
        return detail;
    }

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
