using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The stages of several chapters at once.
public class StairChapterDetailBulkTask(List<uint> chapterIds) : ApiTask<StairChapterDetailBulkTask.ResponseData>(Get, "/orivelle_stairs/chapters/bulk")
{
    public sealed class ResponseData
    {
        public List<Chapter> chapters = [];
    }

    public sealed class Chapter
    {
        public uint chapterId;
        public ChapterDetail? details;
        public uint clearStarCache; // a bit for each star won since the last look
    }

    public ResponseData? Response => Answer;

    public override float TimeoutSecond => 30;

    protected override void PrepareRequest() => AddRequestBody("chapterIds", chapterIds);

    protected override void UpdateModel()
    {
        foreach (var chapter in Answer?.chapters ?? [])
            if (chapter.details != null) Player.ItemObtainingRoute.UnlockStagesByGameStageClear(chapter.details.unlockStages);
    }
}
