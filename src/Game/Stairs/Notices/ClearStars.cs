using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The stars of a chapter: available ones, and those that the player has won.
public sealed class ClearStars : Component
{
    Chapter? chapterCache;

    [Layout] readonly SceneObject bonusClearParent = null!;

    // The object below each place is the star that was won.
    [Layout] readonly SceneObject chapterClearStarBase = null!, chapterCompleteStarBase = null!, bonusClearStarBase = null!, bonusCompleteStarBase = null!;
    [Layout] readonly SceneObject chapterClearStar = null!, chapterCompleteStar = null!, bonusClearStar = null!, bonusCompleteStar = null!;

    protected override void OnEnabled() => Refresh();

    public void Set(Chapter chapter)
    {
        chapterCache = chapter;
        Refresh();
    }

    /// Also updates the cached data of the chapter.
    public void UpdateClearStars(uint clearStars)
    {
        chapterCache?.clearStars = clearStars;
        Refresh();
    }

    public void Refresh()
    {
        if (chapterCache is not { } chapter) return;
        bonusClearParent.Active = chapter.IsInBonusPeriod();
        Show(chapter, ClearStarFlags.ChapterCleared, chapterClearStarBase, chapterClearStar);
        Show(chapter, ClearStarFlags.ChapterCompleted, chapterCompleteStarBase, chapterCompleteStar);
        Show(chapter, ClearStarFlags.BonusCleared, bonusClearStarBase, bonusClearStar);
        Show(chapter, ClearStarFlags.BonusCompleted, bonusCompleteStarBase, bonusCompleteStar);
    }

    static void Show(Chapter chapter, ClearStarFlags flag, SceneObject place, SceneObject star) =>
        (place.Active, star.Active) = (((ClearStarFlags)chapter.clearStarExists).HasFlag(flag), ((ClearStarFlags)chapter.clearStars).HasFlag(flag));
}
