using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The stages of several chapters at once.
public class StairChapterDetailBulkTask(List<uint> chapterIds) : ApiTask<ChapterDetailBulk>(Get, "/orivelle_stairs/chapters/bulk")
{
    public ChapterDetailBulk? Response => Answer;

    public override float TimeoutSecond => 30;

    protected override void PrepareRequest() => AddRequestBody("chapterIds", chapterIds);

    protected override void UpdateModel()
    {
        foreach (var chapter in Answer?.chapters ?? [])
            if (chapter.details != null) Player.ItemObtainingRoute.UnlockStagesByGameStageClear(chapter.details.unlockStages);
    }
}
