using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who waits on a stage, where and in what weather.
public static class Fixtures
{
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
    public static MatchDetail Detail(Call c, OrivelleStairsGameStage stage) => AsMet(c, Detail(c.Content, stage), Of(c.Content, stage).id);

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
