using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

// The very first match. It is explained step by step, costs nothing, and always ends the same way.
public sealed partial class MatchConfirmationScene
{
    [Layout] readonly SceneObject commonHeader = null!, orderButton = null!, kind = null!, strength = null!;

    void GuideThroughTutorial()
    {
        settingMenu.StopSetting.SimpleStopTiming = SimpleStopTiming.AtPinchOrChance;     // resets what was chosen for an earlier school
        // Hides all buttons that can't be used.
        opponentTeamButton.Object.Active = orderButton.Active = settingMenu.Object.Active = commonHeader.Active = kind.Active = strength.Active = false;
        Run(LeadOn());
    }

    IEnumerator LeadOn()
    {
        yield return GuidedTap.On(new()
        {
            target = matchVsButton.Button, words = "1stMatch_1", direction = GuideFingerData.Direction.Beside, announcer = CommentaryPosition.Middle,
            isBright = true,
        });
        MatchStart(argument!);
    }

    /// If the data of the lesson is missing, it is skipped and the tutorial goes on.
    void StartLesson(Argument arg, MatchResultScene.Argument result)
    {
        // Replaces the server's answer to play ball. Only the moods are calculated from the current teams.
        if (TutorialDedicatedData.GetWithoutJson(TutorialDedicatedData.Type.MatchPlayballA) is { } response)
            MatchStart(arg, result, response.Replace("\"tutorial_tide_a_f\"", TideOf(matchConfirmationMyTeam.Team!))
                .Replace("\"tutorial_tide_a_b\"", TideOf(arg.opponent!)));
        else TutorialScene.ChangeScene(new(TutorialProgress.MatchPartACompleted));
    }

    static string TideOf(MatchConfirmationUser team) => $"{Momentum.AtStart(team.teamGradeScore)}";
}
