using Quorvin.Match;
using Quorvin.Tutorial;

namespace Quorvin.Scene.MatchResult;

/// What there was for the cheers so far, page by page.
public sealed partial class MatchResultRewardYellDialog : RewardDialog<MatchResultRewardYellDialog, MatchResultScene.Argument>
{
    const int PageSize = 5;

    [Layout] readonly Text yellRewardMessage = null!, yellRewardButtonText = null!;

    MatchResultScene.Argument argument = null!;
    int yellRewardPage;

    List<MatchReward> Rewards => argument.Result?.yellRewards ?? [];

    public override void Show(MatchResultScene.Argument argument)
    {
        (this.argument, yellRewardPage) = (argument, 0);
        yellRewardMessage.Value = MessageOf(argument);
        DrawPage();
        if (TutorialData.IsTutorialProgress(TutorialProgress.MatchPartBCompleted)) Explain();
    }

    static string MessageOf(MatchResultScene.Argument argument) => argument.MatchType switch
    {
        MatchCommon.MatchType.RankingMatch => Localize.I.Format("MatchResultYellRewardMessageRanking", GetReachedPoint(argument)),
        MatchCommon.MatchType.Main => Localize.I.Format("MatchResultYellRewardMessageMain", GetReachedPoint(argument)),
        MatchCommon.MatchType.Scarecrow => Localize.I.Format("MatchResultYellRewardMessageScarecrow", argument.ScarecrowMatchParam.PreScarecrowMatchCount + 1),
        _ => "",
    };

    /// The highest step that has been reached, not the new total.
    public static int GetReachedPoint(MatchResultScene.Argument argument)
    {
        int gained = argument.Result?.gainYell ?? 0;
        var (total, steps) = argument.MatchType == MatchCommon.MatchType.RankingMatch
            ? (argument.RankingMatchParam.PreRankingTotalPoint + gained, Master.RankingPointReward.Where(row => row.rankingId == argument.RankingMatchParam.RankingId).Select(row => row.requireTotalRankingPoint))
            : (argument.MainMatchParam.PreMainTotalEvaluationPoint + gained, argument.MainMatchParam.GetPointRewards(gained).Rewards.Select(row => row.requireTotalPoint));
        return steps.Where(step => step <= total).DefaultIfEmpty().Max();
    }

    void DrawPage()
    {
        rewards.Show(Rewards.Skip(yellRewardPage * PageSize).Take(PageSize));
        yellRewardButtonText.Value = Localize.I.Get(PageSize * (yellRewardPage + 1) < Rewards.Count ? "MatchResultYellRewardButtonNext" : "MatchResultYellRewardButtonOk");
    }

    protected override void Next()
    {
        if (++yellRewardPage * PageSize >= Rewards.Count) Close(true);
        else DrawPage();
    }

    protected override void OnBackEvent()
    {
        if (!TutorialData.GetTutorialFinished()) return;
        if (rewards.IsMoving) rewards.Complete();
        else Next();
    }
}
