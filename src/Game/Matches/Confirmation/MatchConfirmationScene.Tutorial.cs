using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

// The two matches of the first evening. They are explained, cost nothing, and their results are known beforehand.
public sealed partial class MatchConfirmationScene
{
    [Layout] readonly SceneObject commonHeader = null!, orderButton = null!, kind = null!, strength = null!;

    void GuideThroughTutorial()
    {
        var step = TutorialData.GetTutorialProgressEnum();
        Log.Info($"{step}");
        settingMenu.StopSetting.SimpleStopTiming = SimpleStopTiming.NoStop;
        // Only what can be pressed.
        opponentTeamButton.Object.Active = false;
        orderButton.Active = step == TutorialProgress.MatchPartBStart_1;
        if (step == TutorialProgress.MatchPartAStart) settingMenu.Object.Active = commonHeader.Active = kind.Active = strength.Active = false;
        if (step is TutorialProgress.MatchPartAStart or TutorialProgress.MatchPartBStart_1 or TutorialProgress.MatchPartBStart_2) Run(LeadOn(step));
    }

    IEnumerator LeadOn(TutorialProgress step)
    {
        if (step == TutorialProgress.MatchPartBStart_1)
        {
            yield return GuidedTap.On(orderButton, "2ndMatch_1", GuideFingerData.Direction.Beside, Sound.Press, inSight: matchConfirmationMyTeam.Object,
                announcer: CommentaryPosition.Middle, readable: [matchVsButton.Object, strength]);
            SceneUtility.ChangeSceneByPath("order");
            yield break;
        }
        yield return GuidedTap.On(matchVsButton.Button, step == TutorialProgress.MatchPartAStart ? "1stMatch_1" : null, GuideFingerData.Direction.Beside, Sound.Press,
            announcer: CommentaryPosition.Middle);
        MatchStart(argument!);
    }

    /// A match that isn't there is left out. The road goes on behind it.
    void StartLesson(Argument arg, MatchResultScene.Argument result)
    {
        bool isFirst = TutorialData.IsTutorialProgress(TutorialProgress.MatchPartAStart);
        if (TutorialResponse(arg, result) is { } response) MatchStart(arg, result, response);
        else if (isFirst) TutorialScene.ChangeScene(new(TutorialProgress.MatchPartACompleted));
        else TutorialManager.I.PassageCheckPoint(TutorialProgress.MatchPartBCompleted, TutorialManager.I.RecoveryProgress);
    }

    /// What the server would answer to play ball. Only the moods follow the teams as they are.
    string? TutorialResponse(Argument arg, MatchResultScene.Argument result)
    {
        switch (TutorialData.GetTutorialProgressEnum())
        {
            case TutorialProgress.MatchPartAStart:
                return WithTides(TutorialDedicatedData.Type.MatchPlayballA, "tutorial_tide_a", arg);
            case TutorialProgress.MatchPartBStart_2:
                if (TutorialManager.GetSecondEnding() is { } ending)
                {
                    GameSet.ResultSetAfter(ending, result);
                    GameSet.UserSet(ending.User, result, arg.orivelleStairsGameStageRequireResourceId, arg.resourceAmount);
                }
                return WithTides(TutorialDedicatedData.Type.MatchPlayballB, "tutorial_tide_b", arg);
            default:
                return null;
        }
    }

    string? WithTides(TutorialDedicatedData.Type match, string mark, Argument arg) => TutorialDedicatedData.GetWithoutJson(match)
        ?.Replace($"\"{mark}_f\"", TideOf(matchConfirmationMyTeam.Team!)).Replace($"\"{mark}_b\"", TideOf(arg.opponent!));

    static string TideOf(MatchConfirmationUser team) => $"{TideExtension.ConvertDefaultTideFromTeamEvaluation(team.teamGradeScore)}";
}
