/*
 * Narrows the chapters to the chosen category and series. A click on either tab stores the choice
 * and runs UpdateList again, which calls FilteredChapters with the chapters kept from the last
 * time.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// The chapters of a year. There may be other years, and side stories.
public sealed class MainChapterMode : StoryListChapterMode
{
    [Layout] readonly ChapterTab chapterTab = null!;
    [Layout] readonly SeriesTab seriesTab = null!;

    /// <summary>
    /// Unfiltered, so that changing a tab needs no new loading. Empty until the first UpdateList.
    /// </summary>
    List<OrivelleStairsChapter> chapters = [];
    int chapterTabType = ChapterTab.CategoryMain;
    uint seriesTabType = 1;

    protected override void OnCreated()
    {
        chapterTab.Init(chapterTabType, tab =>
        {
            chapterTabType = tab;
            UpdateList(chapters);
        });
        seriesTab.Init(seriesTabType, series =>
        {
            seriesTabType = series;
            UpdateList(chapters);
        });
    }

    protected override IEnumerable<OrivelleStairsChapter> FilteredChapters(List<OrivelleStairsChapter> chapters)
    {
        this.chapters = chapters;
        // A chapter whose period is unknown has no series to compare and is left out.
        return chapters.Where(chapter => !chapter.IsFestival && chapter.eventCategory == chapterTabType
            && Master.OrivelleStairsPeriod.Get(chapter.periodId)?.seriesId == seriesTabType);
    }
}
