/*
 * Fills the panel with the player's league data from the held status, user, team and items.
 * OnCreated wires the buttons and sets up watchers, which keep the medal counts and the number of
 * unread stories current by themselves. The rest changes only when Set is called, as
 * LeagueMatchScene.Refresh does on request. Set in turn runs SetRewards and SetVipRate, which
 * share the status but not their results.
 */
namespace Quorvin.Scene;

/// The player's place in the league, the rewards, and the buttons to all related screens.
public sealed class LeagueMatchCommonRoot : Component
{
    /// <summary>
    /// Limits only the displayed number. The held amount is not changed.
    /// </summary>
    const int MedalMax = 999_999;
    const float IconDelay = 0.5f;
    const string NoRewardExistTextKey = "LeagueMatchNoRewardExist", AllRateRewardReceivedTextKey = "LeagueMatchAllRateRewardReceived";

    [Layout] readonly Text levelTitle = null!, schoolName = null!, vipRateProgressText = null!, rewardTitle = null!,
        noRewardText = null!;
    [Layout] readonly Text medalCount = null!, vipTopMedalCount = null!, ratePoint = null!, nextRateRewardPoint = null!;
    [Layout] readonly LeagueMatchLevelIconPresenter levelIconPresenter = null!;
    [Layout] readonly EpithetDisplay epithet = null!;
    [Layout] readonly CharacterListItem captainIcon = null!;
    [Layout] readonly Button classListButton = null!, itemExchangeButton = null!, resultButton = null!, storyListButton = null!;
    [Layout] readonly Gauge vipRateProgressBar = null!;
    [Layout] readonly SceneObject vipRateProgressObject = null!, nextRateView = null!, setClearRewardTransform = null!,
        dailyRewardDoneIcon = null!, dailyRewardWaits = null!, setClearRewardBase = null!;
    [Layout] readonly SceneObject[] normalObjects = [], vipObjects = [];
    [Layout] readonly GiftableObjectIcon giftableObjectIconOrigin = null!;
    [Layout] readonly VipTopMedalDisplay medalDisplay = null!;
    [Layout] readonly CountPopupBalloon newStories = null!;

    /// <summary>
    /// Has no null check, so a status must be loaded before this component is used.
    /// LeagueMatchScene.Enter and Return load it before they open the screen.
    /// </summary>
    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    protected override void OnCreated()
    {
        classListButton.OnOneClick(() => LeagueMatchPromotionRewardListDialog.Open());
        itemExchangeButton.OnOneClick(() => ShopExchangeItemScene.ChangeSceneDirectly(ConstantShopCategories.ConstantShopCategoryKey.LeagueMedal,
            null));
        resultButton.OnOneClick(ShowCareer);
        // Reads the status at the click, so the dialog gets the one held then.
        storyListButton.OnOneClick(() => LeagueMatchEpisodeListDialog.Open(Status));
        // Counts the stories reached but not yet read.
        WatchNowAndThen(() => LeagueMatchEpisodes.Reached(Status).Count(story => !LeagueMatchEpisodes.IsEpisodeAlreadyRead(story.id)),
            count => newStories.Count = count);
        Watch(() => HeldOf(SharedConstants.I.leagueMatch.medalId), held => medalCount.Value = CountOf(held));
        Watch(() => HeldOf(SharedConstants.I.leagueMatch.vipTopMedal.itemMedalId), held => vipTopMedalCount.Value = CountOf(held));
    }

    public void Set()
    {
        var user = Player.User.User!;
        levelTitle.Value = Status.LevelMaster?.LevelTitle ?? "";
        // Without a master row level 0 is passed, for which the presenter looks up the picture
        // level-00 and logs a warning if there is none.
        levelIconPresenter.Present(Status.LevelMaster?.level ?? 0, IconDelay);
        schoolName.Value = user.FullSchoolName;
        epithet.SetEpithet(user.epithetId);
        captainIcon.SetCharacter(Player.Team.Data?.order?.Captain, skinOn: true);
        // The two groups are complementary: one is shown exactly when the other is hidden.
        foreach (var part in normalObjects) part.Active = !Status.IsVip;
        foreach (var part in vipObjects) part.Active = Status.IsVip;
        SetRewards();
        dailyRewardWaits.Active = Player.Mypage.LeagueRewardWaits;
        dailyRewardDoneIcon.Active = !dailyRewardWaits.Active;
        // Only the top level shows this count and the medal display, which takes the place of the
        // set's rewards.
        vipTopMedalCount.Object.Active = Status.IsVipTop;
        SetVipRate();
        (setClearRewardBase.Active, medalDisplay.Object.Active) = (!Status.IsVipTop, Status.IsVipTop);
        // The display is filled only where it is visible.
        if (Status.IsVipTop) medalDisplay.Set();
    }

    void SetVipRate()
    {
        ratePoint.Value = $"{Status.vipRate:N0}";
        // Null outside the VIP levels and where no further level exists. The progress is then
        // hidden and the rest skipped.
        var next = Status.IsVip ? Status.LevelMaster?.NextLevel : null;
        vipRateProgressObject.Active = next != null;
        if (next == null) return;
        vipRateProgressText.Value = Localize.I.Format("LeagueMatchRateToNext", next.requireVipRate - Status.vipRate);
        // The cast prevents an integer division, which would give 0 until the goal is reached.
        // With a rate of 1500 and 2000 required, the bar stands at 0.75 and the text above names
        // 500.
        vipRateProgressBar.Value = (float)Status.vipRate / next.requireVipRate;
    }

    /// The rewards of the set or, when only the boss is left, of the level.
    void SetRewards()
    {
        // A missing SetMaster counts as an ordinary set.
        bool promotes = Status.SetMaster is { IsPromotionSet: true };
        // Stays null in a promotion set, for players below VIP, and when no row exists for the
        // next reward. The view of the next rate depends on it.
        var nextRate = Status.IsVip && !promotes ? Master.LeagueMatchVipRateReward.Get(Status.nextVipRateRewardId) : null;
        // Any source that is missing ends as an empty list, which brings up the text for no
        // rewards below.
        var rewards = (Status.IsVip, promotes) switch
        {
            (true, true) => Player.LeagueMatchOpponentListController.Data?.boss?.ChallengeMatchClearRewards,
            (true, false) => nextRate?.Rewards,
            (false, true) => Status.LevelMaster?.NextLevel?.LevelClearRewards,
            _ => Master.LeagueMatchRewardSet.GetFirstRewards(Status.SetMaster?.clearRewardGroupId ?? 0),
        } ?? [];
        // Has to branch just like the switch above, or the title would announce another kind of
        // reward than the icons show.
        rewardTitle.Value = Localize.I.Format((Status.IsVip, promotes) switch
        {
            (true, true) => "LeagueMatchBossReward",
            (true, false) => "LeagueMatchRateReward",
            (false, true) => "LeagueMatchClearReward",
            _ => "LeagueMatchSetClearReward",
        }, Status.LevelMaster?.clearBorder);
        nextRateView.Active = nextRate != null;
        // A null rate formats to an empty string, and the view around it is hidden in that case.
        nextRateRewardPoint.Value = $"{nextRate?.rate:N0}";
        noRewardText.Object.Active = rewards.Count == 0;
        // For a VIP player outside a promotion set, an empty list is taken to mean that the rate
        // rewards are used up. Elsewhere it only means that there are none.
        noRewardText.Value = Localize.I.Get(Status.IsVip && !promotes ? AllRateRewardReceivedTextKey : NoRewardExistTextKey);
        giftableObjectIconOrigin.ShowAll(ItemSorter.SortLeagueMatchRewards(rewards), setClearRewardTransform);
    }

    /// <summary>
    /// 0 as long as the items are not loaded.
    /// </summary>
    static int HeldOf(int medal) => Player.Item.Data?.GetItemAmount(ItemType.Medal, medal) ?? 0;

    /// <summary>
    /// 999,999 still appears as an ordinary amount. From 1,000,000 on, the text for the maximum is
    /// used with 999,999 in it.
    /// </summary>
    static string CountOf(int held) => held > MedalMax
        ? Localize.I.Format("LeagueMedalAmountMax", MedalMax) : Localize.I.Format("LeagueMedalAmount", held);

    static void ShowCareer()
    {
        var task = new LeagueMatchCareerStatisticTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // A missing answer, a missing list and an empty list all lead to the dialog that
                // says there is nothing yet.
                if (task.Response?.careerStatistic is { Count: > 0 } levels) LeagueMatchMVPDialog.Open(new(levels, IsLevelEndTiming: false));
                else DialogUtil.ShowOkDialog(Localize.I.Get("LeagueMatchCareerStatisticsEmptyTile"),
                    Localize.I.Get("LeagueMatchCareerStatisticsEmptyDescription"));
            },
        });
    }
}
