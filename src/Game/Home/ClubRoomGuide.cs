using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.MyPage;

/// The first evening leads from the match of the new team to the club room, where somebody says what it is for and points at what comes first.
public static class ClubRoomGuide
{
    const string Words = "clubRoomGuide";

    /// She hasn't been shown around yet.
    public static bool Waits => !FromSecondDay.HasCome && !TutorialData.IsTold(Words);

    public static void Know() => TutorialData.SetTold(Words);

    /// <param name="scouting">Free that day.</param>
    public static IEnumerator Show(SceneObject scouting, SceneObject menuBar)
    {
        if (!Waits || Player.Mypage.IsNewcomer) yield break;
        if (!ScoutButton.IsAnyFree)     // she has found it by herself
        {
            Know();
            yield break;
        }
        yield return GuidedTap.On(new()
        {
            target = scouting, words = Words, direction = GuideFingerData.Direction.Beside, announcer = CommentaryPosition.Middle, readable = [menuBar],
            isBright = true,
        });
        Know();
        SceneUtility.ChangeSceneByPath("gacha");
    }
}
