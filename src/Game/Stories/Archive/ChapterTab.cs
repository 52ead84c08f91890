/*
 * Init decides whether the tabs are visible, connects the buttons and marks the first tab. It
 * doesn't call onClick for that one, so the owner has to fill its list itself; later clicks mark
 * the tab first and then report it.
 */
namespace Quorvin.Scene;

/// Switches between the main story and side stories. Hidden when there are no side stories.
public sealed class ChapterTab : Component
{
    /// <summary>
    /// Compared directly with eventCategory of the chapters, so the numbers have to match the
    /// master data.
    /// </summary>
    public const int CategoryMain = 1, CategorySide = 2;

    [Layout] readonly ToggleButton mainChapterButton = null!, sideChapterButton = null!;

    public void Init(int initTab, Action<int> onClick)
    {
        Object.Active = Master.OrivelleStairsChapter.ObjectList.Exists(chapter => chapter.eventCategory == CategorySide);
        mainChapterButton.Set(_ => Choose(CategoryMain));
        sideChapterButton.Set(_ => Choose(CategorySide));
        SetTab(initTab);

        void Choose(int tab)
        {
            SetTab(tab);
            onClick(tab);
        }
    }

    void SetTab(int tab)
    {
        mainChapterButton.SetState(tab == CategoryMain);
        sideChapterButton.SetState(tab == CategorySide);
    }
}
