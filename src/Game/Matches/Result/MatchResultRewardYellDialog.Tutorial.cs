/*
 * Explains the rewards in several pages while the OK button is locked, then has a finger point at
 * the button and calls Next once that dialog reports back.
 */
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene.MatchResult;

// The first rewards of all are explained.
public sealed partial class MatchResultRewardYellDialog
{
    const float TutorialDelay = 4;

    void Explain()
    {
        // Stays locked until the commentary emits, so the page can't be turned with this button
        // before then.
        okButton.Interactable = false;
        List<CommentaryData> pages =
        [
            CommentaryData.Words("match_wss_result_1"),
            CommentaryData.Picture(7), CommentaryData.Words("match_wss_result_2"),
            CommentaryData.Picture(5), CommentaryData.Words("match_wss_result_6"),
            CommentaryData.Words("match_wss_result_10", setBefore: false),
        ];
        Own(TutorialCommentaryDialog.OpenAsObservableWithDelay(pages, TutorialDelay)
            .Do(_ => okButton.Interactable = true)
            .SelectMany(_ => TutorialGuideFingerDialog.OpenAsObservable(new() { target = okButton.Object, direction = GuideFingerData.Direction.Down, removeButtonEventListener = true }))
            .Subscribe(_ => Next()));
    }
}
