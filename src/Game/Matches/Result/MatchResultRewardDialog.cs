/*
 * Joins two groups of rewards into one list and shows it in pages. Show puts the first win's
 * rewards in front and remembers how many there are, so that DrawPage can tell the groups apart by
 * position alone. Next and the back key move through the pages, and the dialog closes with true
 * after the last.
 */
namespace Quorvin.Scene.MatchResult;

/// What there was for the first win, and for cheers, points or rounds so far, page by page. On the first day nobody asks what for.
public sealed class MatchResultRewardDialog : RewardDialog<MatchResultRewardDialog, MatchResultScene.Argument>
{
    const int PageSize = 10;

    [Layout] readonly Text titleText = null!, message = null!, notice = null!, buttonText = null!;
    [Layout] readonly SceneObject firstWinMark = null!, cheersMark = null!;

    List<MatchReward> all = [];
    int firstWins, page;

    public override void Show(MatchResultScene.Argument argument)
    {
        List<MatchReward> firstWin = argument.Result?.firstWinRewards ?? [], others = argument.Result?.yellRewards ?? [];
        if (!FromSecondDay.HasCome) (firstWin, others) = ([], [.. firstWin, .. others]);
        (all, firstWins, page) = ([.. MatchReward.Merge(firstWin), .. MatchReward.Merge(others)], MatchReward.Merge(firstWin).Count(), 0);
        titleText.Value = firstWins > 0 || !FromSecondDay.HasCome ? Localize.I.Get("MatchResultRewards") : argument.Mode.RewardTitle;
        message.Value = others.Count > 0 && FromSecondDay.HasCome ? argument.Mode.RewardMessage(argument) : "";
        DrawPage();
    }

    void DrawPage()
    {
        int shown = page * PageSize;
        List<MatchReward> here = [.. all.Skip(shown).Take(PageSize)];
        Reveal(here.Select(reward => new GiftableReward(reward)));
        notice.Value = here.Select(reward => ItemDescription.UseOf(reward.giftableType, reward.giftableId)).FirstOrDefault(use => use != "") ?? "";
        // With 12 rewards for the first win, the second page starts at 10: places 0 and 1 get the
        // first win's mark, the rest the other. Without such rewards there is nothing to tell
        // apart and no icon is marked.
        if (firstWins > 0)
            foreach (var (place, icon) in rewards.Icons.Index()) (shown + place < firstWins ? firstWinMark : cheersMark).Copy(icon);
        buttonText.Value = Localize.I.Get(shown + PageSize < all.Count ? "MatchResultYellRewardButtonNext" : "Ok");
    }

    protected override void Next()
    {
        // The page is raised before the test: 10 rewards give 10 >= 10 and close, 11 lead to a
        // second page.
        if (++page * PageSize >= all.Count) Close(true);
        else DrawPage();
    }

    protected override void OnBackEvent()
    {
        if (!TutorialData.GetTutorialFinished()) return;
        if (rewards.IsMoving) rewards.Complete();
        else Next();
    }
}
