/*
 * Holds the OK button back while a commentary is open, then points a finger at it and goes on
 * through Next when the finger's dialog reports back.
 */
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene.MatchResult;

// The first rewards of all are explained.
public sealed partial class MatchResultRewardDialog
{
    const float TutorialDelay = 2;

    void Explain()
    {
        okButton.Interactable = false;
        List<CommentaryData> pages = [CommentaryData.Words("match_wss_result_1", position: CommentaryPosition.Upside)];
        // Do runs before SelectMany opens the finger's dialog, so the button is already usable
        // when the finger points at it.
        Own(TutorialCommentaryDialog.OpenAsObservableWithDelay(pages, TutorialDelay)
            .Do(_ => okButton.Interactable = true)
            .SelectMany(_ => TutorialGuideFingerDialog.OpenAsObservable(new()
            {
                target = okButton.Object,
                inSight = rewards.Object,
                words = "match_wss_result_2",
                direction = GuideFingerData.Direction.Beside,
                removeButtonEventListener = true,
            }))
            .Subscribe(_ => Next()));
    }
}
