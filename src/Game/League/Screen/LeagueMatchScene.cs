using System.Collections;

namespace Quorvin.Scene;

/// The main screen of the league: the player's place, and beside it the draw, the opponents of a set, or the boss.
[TipsTag("match")]
[SceneManifest("LeagueMatch")]
public sealed class LeagueMatchScene : SceneBase<LeagueMatchScene, LeagueMatchScene.Argument>
{
    /// <param name="requireResultAnimation">Animates the result of the last match in the list.</param>
    public sealed record Argument(bool requireResultAnimation);

    // An interrupted celebration of a promotion is repeated.
    const string CelebratedLevelKey = "LeagueMatchCelebratedLevel";

    [Layout] readonly LeagueMatchCommonRoot leagueMatchCommonRoot = null!;
    [Layout] readonly LeagueMatchBeforeMatchingPart beforeMatchingPart = null!;
    [Layout] readonly LeagueMatchOpponentListPart opponentListPart = null!;
    [Layout] readonly LeagueMatchBossPart bossPart = null!;

    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    public static LeagueMatchScene? CurrentInstance => SceneManager.I.CurrentScene as LeagueMatchScene;

    /// Loads the current data and opens the screen.
    /// <param name="wasWanted">The player only passed through the league's tab, so the back button must not lead there.</param>
    public static void Enter(bool wasWanted = false) => Fetch(() =>
    {
        if (wasWanted) SceneManager.I.History.Peek().ForgetScreen();
        ChangeScene();
    });

    /// Returns from a match, or from the screen before it.
    public static void Return(bool afterMatch)
    {
        if (!Player.LeagueMatchStatusController.EndsWithSeason()) Fetch(() => ChangeScene(new(afterMatch && Status.RequireNextOpponentAnimation)));
    }

    static void Fetch(Action then) =>
        NetworkManager.I.Connect(new(new LeagueMatchStatusTask(), new GetLeagueMatchOpponentTask(), new DataHidingTask()) { OnSuccess = then });

    protected override void OnCreated()
    {
        Player.LeagueMatchStatusController.SetNextSeasonResetDay();
        beforeMatchingPart.Set(opponentListPart.Prepare, ShowDrawn);
        opponentListPart.Set(then => Run(PlayAfterSkipSequence(then)));
    }

    protected override void SceneStart(Argument? argument)
    {
        Refresh(refreshCommonRoot: true);
        if (argument?.requireResultAnimation == true && opponentListPart.Object.Active) opponentListPart.PlayResultAnimation();
        if (Status is { IsBoss: false, IsVip: true }) LeagueMatchBossPart.DeleteBossAnimationPrefs();
        Run(Explain());
        ShowVipTopMedalLimitWarning();
    }

    public override void SceneBackKeyDelegate() => SceneManager.I.GoBack(() => OrivelleStairTopSceneProxy.ChangeScene(option: SceneOption.ForceClearHistory));

    IEnumerator Explain()
    {
        yield return Wait.Until(() => SceneManager.I.CurrentScene == this);
        if (!LeagueMatchTutorial.IsTutorialNormalBDone()) yield return LeagueMatchTutorial.ShowNormalB();
    }

    void ShowDrawn()
    {
        SetObjectsAppearance();
        opponentListPart.ShowWithAnimation();
    }

    void SetObjectsAppearance()
    {
        beforeMatchingPart.Object.Active = Status.NeedDraw;
        opponentListPart.Object.Active = Status is { NeedDraw: false, IsBoss: false };
    }

    public void Refresh(bool refreshCommonRoot)
    {
        SetObjectsAppearance();
        if (refreshCommonRoot) leagueMatchCommonRoot.Set();
        AudioManager.I.PlayBgm(Status.IsBoss ? "bgm_145" : "bgm_143", isLoop: true, fade: false);
        if (Status.IsBoss) bossPart.Meet();
        else if (!Status.NeedDraw) opponentListPart.Refresh();
        else
        {
            beforeMatchingPart.Refresh();
            Run(ReceiveAnimationSequence());
        }
    }

    void RefreshWithCheckSeason(bool refreshCommonRoot)
    {
        if (!Player.LeagueMatchStatusController.EndsWithSeason()) Refresh(refreshCommonRoot);
    }

    /// Shows the rewards for reaching a level and, in the upper levels, for the rate. The stories are added to their list.
    IEnumerator ReceiveAnimationSequence()
    {
        if (!Status.IsFirstSetFirstMatchInLevel || Status.LevelMaster is not { level: > 1 } level) yield break;
        var promotions = new LeagueMatchPromotionTask();
        yield return NetworkManager.I.RequestSerialAsync(new(promotions));
        if (!promotions.Success) yield break;
        if (!promotions.AlreadyReceivedPromotionReward(level.id) || Preferences.GetInt(CelebratedLevelKey) == level.id)
            yield return PlayPromotionAnimation(level);
        if (Status.IsVip) ReceiveRateReward();
    }

    IEnumerator PlayPromotionAnimation(Model.Master.LeagueMatchLevel level)
    {
        Remember(level.id);
        var task = new LeagueMatchPromotionReceiveTask(level.id);
        yield return NetworkManager.I.RequestSerialAsync(new(task));
        if (!task.Success) yield break;
        if (task.Response.Count > 0)
        {
            string reached = Localize.I.Get($"LeagueMatchLevel{level.level}");
            string words = Localize.I.Format(task.Steps > 1 ? "LeagueMatchLeap" : "LeagueMatchPromotionWords", reached);
            // Among the items, a girl would look like one of them.
            if (task.Response.Find(reward => GiftableTypeHelper.IsCharacter(reward.giftableType)) is { } captain
                && Master.Character.Get(captain.giftableId) is { } card)
                words = Localize.I.Format("LeagueMatchPromotionCaptain", words, card.GetCharacterProfile()?.firstName);
            yield return LeagueMatchRewardDialog.Ask(new(LeagueMatchRewardDialog.LeagueMatchRewardType.Promotion, task.Response, words));
            if (task.Presents.Count > 0) yield return TakePresents(task.Presents);
        }
        if (level.IsVipFirstLevel)
        {
            LeagueMatchStatusController.SaveLastSwitchedSeasonId();
            yield return LeagueMatchTutorial.ShowPlatinum();
        }
        else if (level.IsVipTop) yield return LeagueMatchTutorial.ShowTop();
        Remember(0);
    }

    // Rewards for which there is no room stay in the present box.
    static IEnumerator TakePresents(List<ulong> presents)
    {
        var task = new GiftReceiveNotifyTask(presents);
        yield return NetworkManager.I.RequestSerialAsync(new(task));
        if (!task.Success) yield break;
        var received = Player.GiftReceiveNotifyResponse.Data!;
        var meetings = received.Take();
        // A captain who was beaten on the way up and joins the club has a line to say.
        foreach (var captain in received.characters ?? []) yield return ScoutWelcomeAnimationDialog.Ask(captain);
        if (meetings.Count > 0) yield return GiftViewUnreceived.Meet(meetings);
        if (received.unreceivedGifts is not { Count: > 0 }) yield break;
        var warning = CharacterCapacityWarningDialog.Open(new() { Words = Localize.I.Get("GiftSomeGirlsLeft") });
        yield return Wait.While(warning.Alive);
    }

    static void Remember(int level)
    {
        Preferences.SetInt(CelebratedLevelKey, level);
        Preferences.Save();
    }

    void ReceiveRateReward()
    {
        var task = new LeagueMatchReceiveRateRewardImmediateTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                if (task.RewardExist)
                    LeagueMatchRewardDialog.Ask(new(LeagueMatchRewardDialog.LeagueMatchRewardType.RateGained,
                        [.. task.GetVipRateRewards().SelectMany(row => row.Rewards)]), _ => FetchStatus(() => Refresh(refreshCommonRoot: true)));
            },
        });
    }

    // The next reward has changed.
    static void FetchStatus(Action then) => NetworkManager.I.Connect(new(new LeagueMatchStatusTask()) { OnSuccess = then });

    /// Shown once a day, when no more medals can be earned this week.
    static void ShowVipTopMedalLimitWarning()
    {
        var rules = SharedConstants.I.leagueMatch.vipTopMedal;
        if (!Status.IsVipTop || !VipTopMedalStatus.ShowWarningToday || Status.vipTopMedalStatus is not { } medals
            || medals.freeMedalNum < rules.medalNumLimitWeekly) return;
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("LeagueMatchVipTopMedalLimitTitle"),
            description = Localize.I.Format("LeagueMatchVipTopMedalLimitWarningDescription", VipTopMedalDisplay.ResetDay, SharedConstants.I.startTimeOfDay),
            okButton = OkCancelDialog.ButtonParameter.Close(),
            cancelButton = null,
        }, _ => VipTopMedalStatus.ShowWarningToday = false);
    }

    /// The usual steps after a match, without its result screen.
    IEnumerator PlayAfterSkipSequence(Action then)
    {
        var result = Match.Context.GameData!.resultArg;
        yield return LeagueMatchResult.ShowResult(result);
        if (!LeagueMatchResult.IsReplayed(result)) Player.LeagueMatchStatusController.UpdateStatus(result);
        Match.Context.Clear();
        if (Player.LeagueMatchOpponentListController.Data == null || Status.NeedRefreshChallenge)
        {
            var request = new TaskListInfo(new LeagueMatchStatusTask(), new GetLeagueMatchOpponentTask());
            yield return NetworkManager.I.RequestSerialAsync(request);
            if (!request.Success) yield break;
        }
        // The next match is already visible behind the dialog. The dialogs of a new level come after it.
        bool isNewSet = Status.NeedDraw;
        if (!isNewSet) RefreshWithCheckSeason(refreshCommonRoot: true);
        if (result is { IsYouthRankUp: true, AfterUser: { } after }) yield return MatchEventActDialog.AskAbout(result, after);
        if (isNewSet) RefreshWithCheckSeason(refreshCommonRoot: true);
        if (opponentListPart.Object.Active && Status.RequireNextOpponentAnimation) opponentListPart.PlayResultAnimation();
        ShowVipTopMedalLimitWarning();
        then();
    }
}
