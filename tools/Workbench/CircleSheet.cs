/*
 * Shows two views of the line-up screen on one canvas, with achievements made up here. Club.Found
 * and the achievements come first, so that the data is in Player when the views are entered and
 * reloaded.
 */
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Workbench;

/// The circles of a school that has earned several, two of them active.
static class CircleSheet
{
    public static void Open()
    {
        Club.Found();
        Player.BuddyAchievement.Set(new()
        {
            buddyAchievements = [Circle(10, 3, true), Circle(7, 5, true), Circle(4, 1), Circle(1, 2)],
        });
        var screen = Layouts.Get("Scene/OrderFormation");
        var canvas = LineUpStage.Open();
        foreach (string view in (string[])["teamEvaluationSideBar", "buddyAchievementDetailOverlay"])
        {
            // The view is copied out of the layout of the whole screen, which is not opened
            // itself, so Enter and Reload have to be called by hand.
            var shown = screen.Find(view)!.Copy<IOrderFormationView>(canvas);
            shown.Enter();
            shown.Reload();
        }
        canvas.Find("details")!.Active = false;
    }

    static BuddyAchievement Circle(int id, int rank, bool isActive = false) => new() { buddyAchievementId = id, rank = rank, isActive = isActive };
}
