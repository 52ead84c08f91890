/*
 * Follows a stage to its match and from there to the opposing school, and combines the three into
 * the MatchDetail that describes the coming game. Detail relies on the two lookups, which throw
 * InvalidDataException when the content has a broken link, so it never builds a match without an
 * opponent.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who waits on a stage, where and in what weather.
static class Fixtures
{
    public static Fixture Of(Call c, OrivelleStairsGameStage stage) => c.Content.Table<Fixture>().Find(stage.matchId) ?? throw new InvalidDataException($"Stage {stage.id} has no match");

    public static School SchoolOf(Call c, OrivelleStairsGameStage stage) => c.Content.Table<School>().Find(Of(c, stage).schoolId) ?? throw new InvalidDataException($"Stage {stage.id} has no opponent");

    /// <summary>
    /// A stage without a row for its required resource costs 0 instead of failing. The opponent's
    /// order gets the default ids, which start at FirstOpponent.
    /// </summary>
    public static MatchDetail Detail(Call c, OrivelleStairsGameStage stage)
    {
        var (fixture, school) = (Of(c, stage), SchoolOf(c, stage));
        return new()
        {
            schoolName = school.name,
            schoolSuffix = school.suffix,
            batFirst = fixture.batFirst,
            stadiumId = fixture.stadiumId,
            weather = fixture.weather,
            matchGradeEvaluateGroupId = (uint)stage.matchGradeEvaluateGroupId,
            calledInning = fixture.calledInning,
            resourceAmount = c.Content.Table<OrivelleStairsGameStageRequireResource>().Find(stage.orivelleStairsGameStageRequireResourceId)?.amount ?? 0,
            orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId,
            order = Orders.Of(c.Content, school),
        };
    }
}
