using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The stages of a chapter.
public class StairChapterDetailTask(uint chapterId) : ApiTask<ChapterDetail>(Get, $"/orivelle_stairs/chapters/{chapterId}")
{
    public uint ChapterId => chapterId;
    public ChapterDetail? ChapterDetail => Answer;

    protected override void UpdateModel() => Player.ItemObtainingRoute.UnlockStagesByGameStageClear(Answer?.unlockStages ?? []);
}
