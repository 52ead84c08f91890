using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Model;

public partial class ItemObtainingRouteController : PlayerModelController<ItemObtainingRoute>
{
    const int GameStage = 0;

    ItemObtainingRoute? Current => IsValid() ? Data : null;

    public override bool IsValid() => Data?.IsCacheExpired() == false;

    public void UnlockStagesByGameStageClear(List<UnlockStage> unlockStages) =>
        Current?.UnlockStages([.. unlockStages.Where(stage => stage.stageType == GameStage).Select(stage => stage.stageId)]);

    public void UnlockStagesByStoryStageClear(List<NextStage> unlockStages) =>
        Current?.UnlockStages([.. unlockStages.Where(stage => stage.stageType == GameStage).Select(stage => stage.nextStageId)]);

    public void UnlockChapters(List<uint> chapterIds) => Current?.UnlockChapters(chapterIds);
}
