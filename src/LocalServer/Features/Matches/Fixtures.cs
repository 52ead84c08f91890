using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who waits on a stage, where and in what weather.
public static class Fixtures
{
    public static Fixture Of(GameContent content, OrivelleStairsGameStage stage) => content.Table<Fixture>().Get(stage.matchId) ?? throw new InvalidOperationException($"Stage {stage.id} has no match");

    public static School SchoolOf(GameContent content, OrivelleStairsGameStage stage) => content.Table<School>().Get(Of(content, stage).schoolId) ?? throw new InvalidOperationException($"Stage {stage.id} has no opponent");

    public static MatchDetail Detail(GameContent content, OrivelleStairsGameStage stage)
    {
        var (fixture, school) = (Of(content, stage), SchoolOf(content, stage));
        return new()
        {
            schoolName = school.name,
            schoolSuffix = school.suffix,
            batFirst = fixture.batFirst,
            stadiumId = fixture.stadiumId,
            weather = fixture.weather,
            matchGradeEvaluateGroupId = (uint)stage.matchGradeEvaluateGroupId,
            calledInning = fixture.calledInning,
            resourceAmount = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId)?.amount ?? 0,
            orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId,
            order = Orders.Of(content, school),
        };
    }
}
