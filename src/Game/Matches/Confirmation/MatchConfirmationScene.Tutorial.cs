using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

// The very first match. It is explained, costs nothing, and its end is known beforehand.
public sealed partial class MatchConfirmationScene
{
    [Layout] readonly SceneObject commonHeader = null!, orderButton = null!, kind = null!, strength = null!;

    void GuideThroughTutorial()
    {
        settingMenu.StopSetting.SimpleStopTiming = SimpleStopTiming.AtPinchOrChance;     // whatever an earlier school has chosen
        // Only what can be pressed.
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

    /// A match that isn't there is left out. The road goes on behind it.
    void StartLesson(Argument arg, MatchResultScene.Argument result)
    {
        // What the server would answer to play ball. Only the moods follow the teams as they are.
        if (TutorialDedicatedData.GetWithoutJson(TutorialDedicatedData.Type.MatchPlayballA) is { } response)
            MatchStart(arg, result, response.Replace("\"tutorial_tide_a_f\"", TideOf(matchConfirmationMyTeam.Team!))
                .Replace("\"tutorial_tide_a_b\"", TideOf(arg.opponent!)));
        else TutorialScene.ChangeScene(new(TutorialProgress.MatchPartACompleted));
    }

    static string TideOf(MatchConfirmationUser team) => $"{Momentum.AtStart(team.teamGradeScore)}";
}
