using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene.MatchResult;

// The first rewards of all are explained.
public sealed partial class MatchResultRewardYellDialog
{
    const float TutorialDelay = 4;

    void Explain()
    {
        okButton.Interactable = false;
        List<CommentaryData> pages =
        [
            Say("match_wss_result_1", true), Picture(7), Say("match_wss_result_2", true), Say("match_wss_result_3", true), Say("match_wss_result_4", true), Picture(5),
            Say("match_wss_result_6", true), Say("match_wss_result_7", true), Say("match_wss_result_8", true), Say("match_wss_result_9"), Say("match_wss_result_10"),
        ];
        Own(TutorialCommentaryDialog.OpenAsObservableWithDelay(pages, TutorialDelay)
            .Do(_ => okButton.Interactable = true)
            .SelectMany(_ => TutorialGuideFingerDialog.OpenAsObservable(new() { target = okButton.Object, direction = GuideFingerData.Direction.Down, removeButtonEventListener = true }))
            .Subscribe(_ => Next()));
    }

    static CommentaryData Say(string key, bool setBefore = false) => new(key, CommentaryPattern.String, setBefore, false, CommentaryPosition.Bottom, false);

    static CommentaryData Picture(int number) => new(number, CommentaryPattern.Image, true, true, CommentaryPosition.Bottom, false);
}
