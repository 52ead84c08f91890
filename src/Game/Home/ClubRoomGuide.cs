using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene.MyPage;

/// The first evening leads from the new team's first match to the club room, where a girl explains the room and points at the first step.
public static class ClubRoomGuide
{
    const string Words = "clubRoomGuide";

    /// The player hasn't seen the guide yet.
    public static bool Waits => !FromSecondDay.HasCome && !TutorialData.IsTold(Words);

    public static void Know() => TutorialData.SetTold(Words);

    /// <param name="scouting">The button for scouting, which is free that day.</param>
    public static IEnumerator Show(SceneObject scouting, SceneObject menuBar)
    {
        if (!Waits || Player.Mypage.IsNewcomer) yield break;
        if (!ScoutButton.IsAnyFree)     // unless the player has found it herself
        {
            Know();
            yield break;
        }
        yield return GuidedTap.On(new()
        {
            target = scouting, words = Words, direction = GuideFingerData.Direction.On, announcer = CommentaryPosition.Middle, readable = [menuBar],
            isBright = true,
        });
        Know();
        SceneUtility.ChangeSceneByPath("gacha");
    }
}
