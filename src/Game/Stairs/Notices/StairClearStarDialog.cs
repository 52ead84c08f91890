/*
 * Shows which stars were won, a headline for the greatest of them, and either the newly unlocked
 * chapters or a hint about the next star. Show fills in the contents and starts ShowAnimation,
 * which offers the skip button first and the close button afterwards. Skipping cancels the pause
 * in waitPart1, so both ways lead through the same exchange of buttons.
 */
using System.Collections;
using System.Numerics;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// Celebrates the new stars of a chapter. The first tap only skips the animation.
public sealed class StairClearStarDialog : DialogBase<StairClearStarDialog, StairClearStarDialog.Argument, bool>
{
    const string Celebration = "Ani_StairMatchChapterRecordAchievement";
    const float RoomForChapter = 56;

    /// <param name="Opened">The chapters that they have unlocked.</param>
    public sealed record Argument(ClearStarFlags ClearStars, Chapter Chapter, ChapterDetail Detail, StairMatchChapterBonusListDialog.Argument? Opened = null);

    /// <summary>
    /// Null until ShowAnimation begins its pause, hence the null check in OnSkip.
    /// </summary>
    CancellableWaitForSeconds? waitPart1;

    /// Leads to the next chapter, if it was just unlocked.
    Action? leadOn;

    [Layout] readonly Animator clearAnimator = null!;
    [Layout] readonly SceneObject chapterCompletedContents = null!, chapterClearedContents = null!, bonusCompletedContents = null!,
        bonusClearedContents = null!;
    [Layout] readonly SceneObject opened = null!, stars = null!;
    [Layout] readonly Text headline = null!, next = null!;
    [Layout] readonly ChapterList chapterList = null!;
    [Layout] readonly Button skipButton = null!, closeButton = null!;
    [Layout] readonly float waitSecondClearAnimationShown = 1.8f;

    protected override void OnCreated()
    {
        skipButton.OnOneClick(OnSkip);
        closeButton.OnOneClick(() =>
        {
            // Stays null unless a regular chapter was unlocked; the button then only closes the
            // dialog.
            leadOn?.Invoke();
            Close(true);
        });
    }

    public override void Show(Argument argument)
    {
        chapterCompletedContents.Active = argument.ClearStars.HasFlag(ClearStarFlags.ChapterCompleted);
        chapterClearedContents.Active = argument.ClearStars.HasFlag(ClearStarFlags.ChapterCleared);
        bonusCompletedContents.Active = argument.ClearStars.HasFlag(ClearStarFlags.BonusCompleted);
        bonusClearedContents.Active = argument.ClearStars.HasFlag(ClearStarFlags.BonusCleared);
        headline.Value = HeadlineOf(argument);
        // The hint gives way to the list of unlocked chapters when there is one.
        next.Value = argument.Opened != null ? "" : ChapterUtility.WayToNextStar(argument.Chapter, argument.Detail.point);
        if (argument.Opened is { } chapters)
        {
            // Picks the first unlocked chapter that is in the master table and isn't a festival.
            // If only festivals were unlocked, they are listed, but the close button keeps its
            // label and leads nowhere.
            if (chapters.Chapters.Find(chapter => Master.OrivelleStairsChapter.Get((int)chapter.chapterId) is { IsFestival: false }) is { } next)
            {
                closeButton.Object.Find<Text>("label").Value = Localize.I.Get("StairNextChapter");
                leadOn = () => chapters.OnItemClicked(next.chapterId);
            }
            opened.Active = true;
            stars.Rect.Position += new Vector2(0, RoomForChapter);
            chapterList.ShowNew(chapters, () => Close(true));
        }
        Run(ShowAnimation());
    }

    // Names the greatest achievement.
    static string HeadlineOf(Argument argument)
    {
        // Completed ranks above cleared, and anything else counts as a bonus: ChapterCleared
        // together with BonusCompleted gives "StairStarChapterDone".
        string done = argument.ClearStars.HasFlag(ClearStarFlags.ChapterCompleted) ? "StairStarAllDone"
            : argument.ClearStars.HasFlag(ClearStarFlags.ChapterCleared) ? "StairStarChapterDone" : "StairStarBonusDone";
        // A chapter without a number is named as a festival.
        return Localize.I.Format(done, ChapterUtility.NumberOf(argument.Detail) is { } number ? Localize.I.Format("StairStarChapter", number)
            : Localize.I.Get("StairStarFestival"));
    }

    IEnumerator ShowAnimation()
    {
        (skipButton.Object.Active, closeButton.Object.Active) = (true, false);
        // The pause is kept in the field while it is awaited, so that OnSkip can end it early.
        yield return waitPart1 = new(waitSecondClearAnimationShown);
        (skipButton.Object.Active, closeButton.Object.Active) = (false, true);
    }

    void OnSkip()
    {
        clearAnimator.Play(Celebration, 1);
        // Cancelling sets the end of the pause to 0, so it counts as done and ShowAnimation goes
        // on to show the close button.
        waitPart1?.Cancel();
    }

    protected override void OnBackEvent()
    {
        // While the skip button is visible, going back only skips the animation; the dialog can be
        // left once the buttons have changed.
        if (skipButton.Object.Active) OnSkip();
        else base.OnBackEvent();
    }
}
