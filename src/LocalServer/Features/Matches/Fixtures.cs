using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The opponent of a stage, with place and weather.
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
        detail.resourceAmount = stage.Price?.amount ?? 0;
        detail.orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId;
        return detail;
    }

    /// The match as the player will play it: the opponent's starting pitcher may be resting.
    public static MatchDetail Detail(Call c, OrivelleStairsGameStage stage)
    {
        var detail = DetailWithStrength(c, stage);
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

    static MatchDetail DetailWithStrength(Call c, OrivelleStairsGameStage stage)
    {
        var detail = WithStandIns(c, Detail(c.Content, stage), Of(c.Content, stage).id);
        var school = SchoolOf(c.Content, stage);
        int strength = RivalStrength.Of(c, stage);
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

    /// True for games of the steps until they are won, except those that require a certain score, and for all festivals.
    public static bool StaysOpen(Call c, OrivelleStairsGameStage stage) => !Stairs.IsMain(stage.chapterId)
        || c.Save.Stair.stages.GetValueOrDefault(stage.id) is not { cleared: true } && stage.WinCondition is not { matchWinConditionId: > 0 };

    public static MatchDetail Detail(Call c, int match) => WithStandIns(c, Detail(c.Content, match), match);

    static MatchDetail WithStandIns(Call c, MatchDetail detail, int match)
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
