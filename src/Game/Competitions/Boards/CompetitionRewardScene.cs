/*
 * Shows the rewards for classes and for places in one shared list. The outer tab sets an inner
 * one, whose action calls SetClassReward or SetRankingReward. Each of these replaces fill, which
 * draws a row by its index, and then calls Show with the number of rows and the index of the
 * school's own.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The rewards for classes and places. The list opens at the school's own.
[TipsTag("common")]
[SceneManifest("CompetitionReward", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CompetitionRewardScene : SceneBase<CompetitionRewardScene, Model.Competition>
{
    const string SameLocalRewardHelpId = "help/184";

    [Layout] readonly TabController rewardSwitch = null!, classRewardSwitch = null!, rankingRewardSwitch = null!;
    [Layout] readonly ScrollListPool rewardBase = null!;
    [Layout] readonly Button sameLocalRewardButton = null!;
    [Layout] readonly StatusDisplayFull statusDisplay = null!;

    Action<CompetitionRewardItem, int> fill = (_, _) => { };

    public Model.Competition? Model { get; private set; }

    protected override void OnCreated()
    {
        // The field is read at each call, so one handler serves all tabs, whichever fill they have
        // set.
        rewardBase.OnShow += (index, row) => fill(row.Get<CompetitionRewardItem>()!, index);
        sameLocalRewardButton.OnOneClick(() => GuideDialog.Open(SameLocalRewardHelpId));
    }

    protected override void SceneStart(Model.Competition? competition)
    {
        competition ??= Player.Competition.CurrentCompetition;
        if (competition == null) return;
        Model = competition;
        statusDisplay.SetStatus(competition);
        classRewardSwitch.SetTabClickAction(0, () => SetClassReward(competition.ClassReachingRewards, isReaching: true));
        classRewardSwitch.SetTabClickAction(1, () => SetClassReward(competition.ClassKeepingRewards, isReaching: false));
        for (int tab = 0; tab < rankingRewardSwitch.TabCount; tab++)
        {
            var type = (CompetitionRankingType)(tab + 1);
            rankingRewardSwitch.SetTabClickAction(tab, () => SetRankingReward(type));
        }
        rewardSwitch.SetTabClickAction(0, () => classRewardSwitch.SetTab(0));
        rewardSwitch.SetTabClickAction(1, () => rankingRewardSwitch.SetTab(0));
        // Set last, because this starts the chain through the inner tabs, whose actions must be
        // registered by then.
        rewardSwitch.SetTab(0);
    }

    void SetClassReward(ILookup<int, CompetitionClassReward> rewards, bool isReaching)
    {
        var classes = rewards.ToList();
        var best = Model!.Status?.BestCompetitionClass;
        // Rewards count as obtained only in the tab for reaching a class, and there up to the best
        // class the school has had. Without a best class none are marked.
        fill = (item, index) => item.ShowReward([.. classes[index]], isReaching && best != null && Master.CompetitionClass.Get(classes[index].Key) is { } of
            && of <= best);
        // The index is -1 if the school's class has no rewards or the school has no status.
        Show(classes.Count, classes.FindIndex(row => row.Key == Model.Status?.CompetitionClassId));
    }

    void SetRankingReward(CompetitionRankingType type)
    {
        var sheets = Model!.RankRewardSheets[type].ToList();
        int rank = Model.Status?.RankIn(type) ?? 0;
        // A range ends one place before the next begins: sheets starting at 1, 2 and 4 cover 1, 2
        // to 3, and 4 without an end. This needs sheets in ascending order.
        fill = (item, index) => item.ShowReward(sheets[index], index + 1 < sheets.Count ? sheets[index + 1].rankingNumber - 1 : null);
        // The last sheet that starts at or before the rank is the school's own. With those sheets,
        // rank 3 gives index 1, and a missing rank, taken as 0, gives -1.
        Show(sheets.Count, sheets.FindLastIndex(sheet => sheet.rankingNumber <= rank));
    }

    void Show(int count, int own)
    {
        // Callers set fill first, since rows may be drawn from here on.
        rewardBase.SetItemCount(count);
        rewardBase.BringIntoSight(own);
        rewardBase.Refresh(false);
    }
}
