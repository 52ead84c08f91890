/*
 * Sorts and shows the chapters that a subclass chooses in FilteredChapters. OnClickItem is read
 * when an item is filled, so it should be set before UpdateList.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Chapters in which the player has read something.
public abstract class StoryListChapterMode : Component
{
    [Layout] readonly BookPages pages = null!;
    [Layout] readonly SceneObject emptyMessage = null!;

    public Action<OrivelleStairsChapter>? OnClickItem { get; set; }

    protected abstract IEnumerable<OrivelleStairsChapter> FilteredChapters(List<OrivelleStairsChapter> chapters);

    /// Null until they are loaded.
    public void UpdateList(List<OrivelleStairsChapter>? chapters)
    {
        // Null counts as an empty list, so the empty message also shows until loading is done.
        // ToList fixes the order, as items are later filled by index.
        var shown = FilteredChapters(chapters ?? []).OrderByDescending(chapter => chapter.priority).ToList();
        emptyMessage.Active = shown.Count == 0;
        pages.Show(shown.Count, (index, item) => item.Get<MainChapterListItem>()!.Set(shown[index], OnClickItem));
    }
}
