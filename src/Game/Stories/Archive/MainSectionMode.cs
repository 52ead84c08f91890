using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The stories of a chapter. A locked line at the end shows that there are more.
public sealed class MainSectionMode : Component
{
    [Layout] readonly Text chapterTitle = null!;
    [Layout] readonly StoryCover cover = null!;
    [Layout] readonly StoryLines lines = null!;

    OrivelleStairsChapter? chapter;

    public void Show(OrivelleStairsChapter chapter)
    {
        this.chapter = chapter;
        chapterTitle.Value = chapter.title;
        cover.Show(chapter);
        lines.Clear();
        var read = new StairStoryChapterStageTask(chapter.id);
        NetworkManager.I.Connect(new(read)
        {
            OnSuccess = () =>
            {
                // The player may have opened another chapter in the meantime.
                if (this.Alive() && this.chapter == chapter) UpdateList(read.results?.stageIds ?? []);
            },
        });
    }

    void UpdateList(List<int> stageIds)
    {
        lines.Clear();
        foreach (var stage in stageIds.Select(Master.OrivelleStairsStoryStage.Get).OfType<OrivelleStairsStoryStage>())
            lines.Add(stage.titlePrefix, stage.title, Master.Episode.Get(stage.episodeId));
        if (stageIds.Count < Master.OrivelleStairsStoryStage.ObjectList.Count(stage => stage.chapterId == chapter!.id))
            lines.AddLocked(Localize.I.Get("StoryListLocked"));
    }
}
