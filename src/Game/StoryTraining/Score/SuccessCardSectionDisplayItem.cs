/*
 * Fills one column of the schedule with the section's number, its months and, if there is one, its
 * match with the result. SuccessCardScheduleDisplay makes a fresh copy for each section and calls
 * Init once, since Init adds months without removing earlier ones. Afterwards it reads Now to find
 * the column to scroll to.
 */
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame.UI;

/// One section of the story in the schedule, with its months above it.
public sealed class SuccessCardSectionDisplayItem : Component
{
    [Layout] readonly Text sectionNumber = null!, matchTitle = null!;
    [Layout] readonly SceneObject sectionImageNow = null!, sectionImageBase = null!, matchDisplay = null!, matchWon = null!, matchLost = null!;
    [Layout] readonly Animator matchForceGameOverIcon = null!, matchUnForceGameOverIcon = null!;
    [Layout] readonly SuccessCardMonthDisplayItem monthItem = null!;
    [Layout] readonly SceneObject monthItemList = null!;

    public bool Now { get; private set; }

    /// <param name="lastMonth">A month that continues from the previous section has no second label.</param>
    /// <param name="odd">The months alternate between two colors.</param>
    public void Init(SuccessSection section, bool now, int lastMonth, ref bool odd)
    {
        Now = now;
        sectionNumber.Value = $"{section.sectionNumber}";
        (sectionImageNow.Active, sectionImageBase.Active) = (now, !now);
        foreach (int month in section.Months.Select(month => month.month))
        {
            // After a section that ended in month 4, the months 4 and 5 give a bridge in the old
            // color, then a label in the other one.
            if (month != lastMonth) odd = !odd;
            monthItem.Object.Copy<SuccessCardMonthDisplayItem>(monthItemList).Init(month == lastMonth ? null : month, odd);
            lastMonth = month;
        }
        matchDisplay.Active = section.Match != null;
        if (section.Match is not { } match) return;
        matchDisplay.Get<Button>()!.OnOneClick(() => SuccessMatchRequirementDialog.Open(section.id));
        (matchForceGameOverIcon.Object.Active, matchUnForceGameOverIcon.Object.Active) = (match.forceGameOver, !match.forceGameOver);
        // Only the icon of the current section moves; speed 0 freezes the others.
        matchForceGameOverIcon.Speed = matchUnForceGameOverIcon.Speed = now ? 1 : 0;
        // Null fits neither comparison, so a match without a result shows no mark.
        var won = SuccessCardManager.I.ResultOf(section.id);
        (matchWon.Active, matchLost.Active) = (won == true, won == false);
        // In Japanese, each space in the title starts a new line.
        matchTitle.Value = Localize.I.IsJapanese ? match.title.Replace(' ', '\n') : match.title;
    }
}
