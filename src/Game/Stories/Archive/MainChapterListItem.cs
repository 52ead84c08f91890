/*
 * Shows the title and cover of a chapter, and passes the chapter on when clicked.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

public sealed class MainChapterListItem : Component
{
    [Layout] readonly Text chapterTitle = null!;
    [Layout] readonly StoryCover cover = null!;

    Action? open;

    /// <summary>
    /// Connected once, while Set only swaps the action, so a reused item doesn't collect handlers.
    /// </summary>
    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => open?.Invoke());

    public void Set(OrivelleStairsChapter chapter, Action<OrivelleStairsChapter>? onClick)
    {
        chapterTitle.Value = chapter.title;
        cover.Show(chapter);
        open = () => onClick?.Invoke(chapter);
    }
}
