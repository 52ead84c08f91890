/*
 * Keeps the date display in step with the card manager, either at once or with animations. The
 * fields displayMonth and displayTurn remember what is on screen, and UpdateTime compares them
 * with the manager to decide what to animate. A new day plays the turn animation; a new month also
 * waits for it and then leads to the schedule or the calendar animation.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// The current month and section of the story, and the days left in it.
public sealed class SuccessCardSceneTimeKeeper : Component
{
    /// <summary>
    /// Marks that no day has been shown since Initialize, so the next one appears without an
    /// animation.
    /// </summary>
    const int NotShown = -1;

    [Layout] readonly Text month = null!, monthSuffix = null!, turn = null!, section = null!;
    [Layout] readonly SuccessCardTurnElapsedAnimationController turnElapsed = null!;
    [Layout] readonly SuccessCardAnimationPlayer animationPlayer = null!;
    [Layout] readonly Button scheduleButton = null!;
    [Layout] readonly SuccessCardScheduleDisplay schedule = null!;

    int displayMonth, displayTurn = NotShown;

    static SuccessCardManager Cards => SuccessCardManager.I;

    protected override void OnCreated() => scheduleButton.OnOneClick(() =>
    {
        if (!Cards.IsSpecialPracticeMode) schedule.Open();
    });

    public void Initialize()
    {
        month.Value = monthSuffix.Value = turn.Value = section.Value = "";
        displayTurn = NotShown;
    }

    /// Updates the view without opening the calendar.
    public void UpdateTimeImmediate()
    {
        UpdateDate();
        displayMonth = Cards.Month;
        // The current day is included: with 0 turns remaining after it, the display says 1.
        turn.Value = $"{displayTurn = Cards.RemainTurnThisSection + 1}";
    }

    /// Animates the change of the day and, if necessary, of the month.
    public IEnumerator UpdateTime()
    {
        if (Cards.IsSectionFinish) yield break;
        UpdateDate();
        // Run starts the animation right away. If the month stays the same, the method ends
        // without waiting for it, and the day changes in the background.
        var turning = Run(ShowTurnChange(Cards.RemainTurnThisSection + 1));
        if (displayMonth == Cards.Month || Cards.IsSpecialPracticeMode) yield break;
        yield return turning;
        // Noted before the calendar opens, so that another update in the same month doesn't open
        // it again.
        displayMonth = Cards.Month;
        yield return Run(ShowCalendar());
    }

    public bool ShowsSchedule => schedule.Object.Active;

    public void CloseSchedule() => schedule.Close();

    void UpdateDate()
    {
        month.Value = SuccessMonthText.Long(Cards.Month);
        monthSuffix.Value = Localize.I.Get("Month").Trim();
        section.Value = Localize.I.Format("SuccessSectionCaption", Cards.Section, Cards.TotalSectionNumber);
    }

    IEnumerator ShowTurnChange(int turns)
    {
        if (turns == displayTurn) yield break;
        bool first = displayTurn == NotShown;
        // The text is already replaced here, hidden below during the animation, and correct when
        // it comes back.
        turn.Value = $"{displayTurn = turns}";
        if (first) yield break;
        turn.Object.Active = false;
        turnElapsed.Object.Active = true;
        // For 4 remaining days, the animation goes from 5 to 4.
        turnElapsed.SetTime(turns);
        turnElapsed.SetSpeed(SuccessCardAnimationController.Diameter);
        yield return turnElapsed.WaitForShare(1);
        turnElapsed.Object.Active = false;
        turn.Object.Active = true;
    }

    // A new section begins with a view of the schedule.
    IEnumerator ShowCalendar()
    {
        if (Cards.TurnInSection == 1)
        {
            schedule.Open();
            // Holds the caller until the player closes the schedule.
            yield return Wait.While(() => schedule.Object.Active);
        }
        if (!Cards.SameMonthWithPreviousSection) yield return animationPlayer.PlayCalendarChangeAnimation(Cards.Month);
    }
}
