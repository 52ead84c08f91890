/*
 * Runs the drill screen's two tutorials in one coroutine that Begin starts: first the one about
 * fields, then the one about pairs. Both wait for a yes or no from the same dialog, and a refusal
 * counts as done just like an acceptance. That the field tutorial is done is kept in the player's
 * drill data, for the pair tutorial in PrefUtil. The bulk view opens at the very end, after both.
 */
using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Drill;

/// Offers to explain the fields at the first visit, and pairs as long as nobody has practised as one.
public sealed class DrillTutorialManager : Component
{
    const string BuddyDrillKey = "BUDDY_DRILL_TUTORIAL";

    [Layout] readonly SceneObject inBulkButton = null!;
    [Layout] readonly DrillInBulkView inBulkView = null!;

    public void Begin() => Run(CheckDrillTutorial());

    IEnumerator CheckDrillTutorial()
    {
        while (SceneManager.I.Requesting) yield return null;
        bool wanted = false;
        if (Player.Drill.NeedTutorial)
        {
            yield return Offer("DrillTutorialBody", answer => wanted = answer);
            if (wanted) yield return ShowDrillTutorial();
            // Cleared only after the explanation, so a coroutine that stops earlier leaves the
            // offer standing.
            Player.Drill.NeedTutorial = false;
        }
        yield return CheckBuddyDrillTutorial();
        // That is what the finger has pointed at.
        if (wanted) inBulkView.Show();
    }

    static Wait Offer(string key, Action<bool> then) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get("DrillTutorialTitle"),
        description = Localize.I.Get(key),
        preventMaskButtonEnable = true,
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Yes")),
        cancelButton = OkCancelDialog.ButtonParameter.Cancel(Localize.I.Get("No")),
    }, then);

    IEnumerator ShowDrillTutorial()
    {
        yield return GuidedTap.Explain(CommentaryData.Words("drill1", position: CommentaryPosition.Upside));
        yield return GuidedTap.On(inBulkButton, "drill2", GuideFingerData.Direction.Down, "se_006");
    }

    static IEnumerator CheckBuddyDrillTutorial()
    {
        // Leaves without writing the key while pairs are still locked, so that the check is
        // repeated at a later visit.
        if (!Player.User.CanPlayBuddy || PrefUtil.HasKey(BuddyDrillKey)) yield break;
        if (Player.Buddies.Buddies.Count == 0)
        {
            bool wanted = false;
            yield return Offer("DrillPairTutorialBody", answer => wanted = answer);
            if (wanted) yield return GuidedTap.Explain(CommentaryData.Words("buddyDrill1"), CommentaryData.Words("buddyDrill2"));
        }
        // Also reached without a question when the player already has a pair; losing all pairs
        // later doesn't bring the offer back.
        PrefUtil.SetInt(BuddyDrillKey, 1);
        PrefUtil.Save();
    }
}
