/*
 * Fills a scrolling list with copies of a row template, one for each chapter that has both details
 * and a master row. Callers clear it first and then add rows and headings in the order in which
 * they should appear.
 */
using System.Numerics;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// A list of chapters to choose from.
public sealed class ChapterList : Component
{
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly StairMatchChapterBonusListItem item = null!;

    SceneObject Rows => list.Content!.Object;

    /// <summary>
    /// Headings count as well: a list with only a heading isn't empty.
    /// </summary>
    public bool IsEmpty => Rows.Children.Count == 0;

    public void Clear()
    {
        Rows.DestroyChildren();
        list.NormalizedPosition = Vector2.UnitY;
    }

    /// Shows newly unlocked chapters.
    public void ShowNew(StairMatchChapterBonusListDialog.Argument chapters, Action chosen)
    {
        // The mark is set after Add, since the row first takes it from the chapter's own IsNew.
        // Add returns null for a chapter that was left out.
        Clear();
        foreach (var chapter in chapters.Chapters)
            Add(chapter, chapters.ChapterDetails.GetValueOrDefault(chapter.chapterId), Choose)?.ShowNewIcon(true);

        void Choose(uint chapterId)
        {
            chapters.OnItemClicked(chapterId);
            chosen();
        }
    }

    /// Adds another object between the chapters.
    public void Add(SceneObject template) => template.Copy(Rows);

    /// Unknown chapters are left out.
    /// <param name="opensBy">The condition that unlocks a locked chapter.</param>
    public StairMatchChapterBonusListItem? Add(Chapter? chapter, ChapterDetail? detail, Action<uint> onClicked, UnlockCondition? opensBy = null)
    {
        // All three are needed to fill a row, so a failed request for details also drops the
        // chapter, with a warning.
        if (chapter == null || detail == null || Master.OrivelleStairsChapter.FirstOrDefault(row => row.id == chapter.chapterId) is not { } master)
        {
            Log.Warning($"There is no chapter {chapter?.chapterId}");
            return null;
        }
        var row = item.Object.Copy<StairMatchChapterBonusListItem>(Rows);
        row.Set(chapter, detail, master, onClicked, opensBy);
        return row;
    }
}
