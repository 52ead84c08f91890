/*
 * Narrows the list of StoryListChapterMode to festival chapters, which MainChapterMode leaves out.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

public sealed class EventChapterMode : StoryListChapterMode
{
    protected override IEnumerable<OrivelleStairsChapter> FilteredChapters(List<OrivelleStairsChapter> chapters) =>
        chapters.Where(chapter => chapter.IsFestival);
}
