/*
 * Pages through the match's yellRewards, five at a time. Show resets the page and draws it, and
 * starts the explanation at one point of the tutorial. Next then either draws the following page
 * or closes the dialog with true.
 */
using Quorvin.Tutorial;

namespace Quorvin.Scene.MatchResult;

/// What there was for cheers, points or rounds so far, page by page.
public sealed partial class MatchResultRewardYellDialog : RewardDialog<MatchResultRewardYellDialog, MatchResultScene.Argument>
{
    const int PageSize = 5;

    [Layout] readonly Text titleText = null!, yellRewardMessage = null!, yellRewardButtonText = null!;

    MatchResultScene.Argument argument = null!;
    int yellRewardPage;

    List<MatchReward> Rewards => argument.Result?.yellRewards ?? [];

    public override void Show(MatchResultScene.Argument argument)
    {
        (this.argument, yellRewardPage) = (argument, 0);
        titleText.Value = argument.Mode.RewardTitle;
        yellRewardMessage.Value = argument.Mode.RewardMessage(argument);
        DrawPage();
        if (TutorialData.IsTutorialProgress(TutorialProgress.MatchPartBCompleted)) Explain();
    }

    void DrawPage()
    {
        rewards.Show(Rewards.Skip(yellRewardPage * PageSize).Take(PageSize));
        // Must agree with the test in Next, or the button's text would promise the wrong step.
        // With 11 rewards, pages 0 and 1 give 5 < 11 and 10 < 11; page 2 gives 15 and is the last.
        bool isMore = PageSize * (yellRewardPage + 1) < Rewards.Count;
        yellRewardButtonText.Value = Localize.I.Get(isMore ? "MatchResultYellRewardButtonNext" : "MatchResultYellRewardButtonOk");
    }

    protected override void Next()
    {
        if (++yellRewardPage * PageSize >= Rewards.Count) Close(true);
        else DrawPage();
    }

    protected override void OnBackEvent()
    {
        // Until the tutorial is finished, the back key does nothing. Later, a press during the
        // animation only completes it, and the next one moves on.
        if (!TutorialData.GetTutorialFinished()) return;
        if (rewards.IsMoving) rewards.Complete();
        else Next();
    }
}
