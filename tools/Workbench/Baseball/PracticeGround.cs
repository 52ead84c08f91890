/*
 * Runs the whole game with a sequence that goes to the home screen, looks up user 1001 and offers
 * a practice match against that user again and again.
 */
using System.Collections;
using Quorvin.Dialog;
using Quorvin.Manager;
using Quorvin.Network;
using Quorvin.Scene;

namespace Quorvin.Workbench.Baseball;

/// A neighboring school that is always available for a practice match.
static class PracticeGround
{
    public static void Open() => WholeGame.Play("Practice", Invite(), () => false);

    static IEnumerator Invite()
    {
        yield return WholeGame.ComeHome();
        var search = new UserSearchTask(1001);
        yield return NetworkManager.I.RequestSerialAsync(new(search));
        // The first wait lasts until the dialog has led to another scene, the second until the
        // list of sister schools is back and idle. Without the first one, the loop would spin
        // without a yield as soon as that list is idle.
        while (true)
        {
            PracticeMatchConfigDialog.Open(new() { Friend = search.Result! });
            while (SceneManager.I.CurrentScene is MyPageScene or SisterSchoolListScene) yield return null;
            while (SceneManager.I is not { Requesting: false, CurrentScene: SisterSchoolListScene }) yield return null;
        }
    }
}
