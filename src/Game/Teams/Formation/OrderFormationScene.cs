using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Data.BuddyAchievement;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// Where the player puts her team together. What she edits is kept in <see cref="Context"/>, each view shows a part of it.
[TipsTag("common")]
[SceneManifest("OrderFormation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrderFormationScene : SceneBase<OrderFormationScene, OrderFormationScene.Argument>
{
    public sealed class Argument
    {
        /// A ranking or tournament in which some cards bring more than others.
        public uint? rankingBonusId;
        public int? competitionId;

        /// The way back leads to the team's menu, wherever the player has come from.
        public bool forceBackCharacterMenu;
    }

    const string OrderFormationTitleKey = "OrderFormationTitle";
    const float GuideDelay = 0.2f, TimeToArrive = 0.6f;

    static readonly ViewType[] AttentionModeAffectedViewTypes = [ViewType.Formation, ViewType.BattingOrder, ViewType.PitcherRelief, ViewType.BenchMemberSideBar];

    static readonly ViewInformation DefaultViewInformation =
        new(ViewType.Formation, ViewType.TeamSkillSideBar, ViewType.BenchMemberSideBar, ViewType.TeamEvaluation) { WithTab = true, WithFooter = true, HeaderTitleKey = OrderFormationTitleKey };

    static readonly ViewInformation ReplaceInformation =
        new(ViewType.ReplaceList, ViewType.Formation, ViewType.BenchMemberSideBar) { HeaderTitleKey = "OrderSelectTitle" };

    /// In the order in which they are entered and left.
    readonly OrderedDictionary<ViewType, IOrderFormationView> views = [];

    Argument argument = new();

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly FormationTab formationTab = null!;
    [Layout] readonly Footer footer = null!;
    [Layout] readonly IOrderFormationView? formationView, reliefView, battingOrderView, replaceListView, replaceCompareView, policyNoteView;
    [Layout] readonly IOrderFormationView? teamSkillSideBar, teamEvaluationSideBar, benchMemberSideBar;
    [Layout] readonly IOrderFormationView? teamSkillDetailOverlay, buddyAchievementDetailOverlay, emblemDetailOverlay, captainSettingOverlay;

    /// The screen while it is shown.
    public static OrderFormationScene? CurrentInstance => SceneManager.I.CurrentScene as OrderFormationScene;

    public ViewInformation CurrentViewInformation { get; private set; } = new();

    /// What the way back leads to, when a view lies open above the others.
    public ViewInformation? LastViewInformation { get; private set; }

    public IOrderFormationView? GetView(ViewType type) => views.GetValueOrDefault(type);

    public bool CheckViewActive(ViewType type) => CurrentViewInformation.ActiveViewList.Contains(type);

    protected override void SceneStart(Argument? argument)
    {
        this.argument = argument ?? new();
        Run(Init());
    }

    protected override void OnDestroyed() => Context.Clear();

    IEnumerator Init()
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips);
        RegisterViews();
        InitCommonHeader();
        formationTab.Init(TabMode.Formation);
        if (OrderFormationTutorialHelper.IsTutorialFinished())
        {
            bool ready = false;
            yield return RequestHelper.RequestSceneInit(succeeded => ready = succeeded);
            if (!ready) yield break;
        }
        else OrderFormationTutorialHelper.StartTutorial(footer);
        Context.Init();
        BuddyAchievementContext.Init();
        EmblemContext.Init();
        (Context.RankingBonusId, Context.CompetitionId) = (argument.rankingBonusId, argument.competitionId);
        RegisterObservers();
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToOrderComposition);
        ChangeView(DefaultViewInformation, false);
        ShowTutorialGuide();
        yield return CheckOrderLegal();
        CelebrateRank();
    }

    /// The stored line-up may have earned something. It waits until nothing else asks for the player's attention.
    public void CelebrateRank() => Run(CelebrateRankWhenQuiet());

    IEnumerator CelebrateRankWhenQuiet()
    {
        if (!OrderFormationTutorialHelper.IsTutorialFinished()) yield break;
        yield return Wait.Seconds(TimeToArrive);
        while (!TutorialData.OrderFormationRead || DialogManager.FrontDialog != null || footer.OrderSaveAnimation.IsShown || SceneManager.I.Requesting || CurrentInstance != this) yield return null;
        if (TeamEvaluationRewardHelper.HasReceivableReward()) TeamEvaluationRewardHelper.ShowTeamEvaluationMission();
    }

    void ShowTutorialGuide()
    {
        if (TutorialData.OrderFormationRead) return;
        if (!OrderFormationTutorialHelper.IsTutorialFinished())
        {
            TutorialData.OrderFormationRead = true;
            return;
        }
        List<CommentaryData> pages =
        [
            Remark(1, hideMask: true), Remark(2, hideMask: true),
            Show(ViewType.Formation), Remark(3), new([formationTab.Object], false, true, CommentaryPosition.Bottom, false), Remark(4),
            Show(ViewType.TeamSkillSideBar), Remark(5), Remark(6), Remark(7, setBefore: false, hideMask: true),
        ];
        TutorialCommentaryDialog.OpenAsObservableWithDelay(pages, GuideDelay).Subscribe(_ => TutorialData.OrderFormationRead = true);

        CommentaryData Show(ViewType type) => new([((Component)GetView(type)!).Object], false, true, CommentaryPosition.Bottom, false);
        static CommentaryData Remark(int number, bool setBefore = true, bool hideMask = false) =>
            new($"orderFormation{number}", CommentaryPattern.String, setBefore, false, CommentaryPosition.Bottom, hideMask);
    }

    void RegisterViews()
    {
        Register(ViewType.Formation, formationView);
        Register(ViewType.PitcherRelief, reliefView);
        Register(ViewType.BattingOrder, battingOrderView);
        Register(ViewType.ReplaceList, replaceListView);
        Register(ViewType.TeamSkillDetail, teamSkillDetailOverlay);
        Register(ViewType.BuddyAchievementDetail, buddyAchievementDetailOverlay);
        Register(ViewType.EmblemDetail, emblemDetailOverlay);
        Register(ViewType.CaptainSetting, captainSettingOverlay);
        Register(ViewType.TeamSkillSideBar, teamSkillSideBar);
        Register(ViewType.TeamEvaluation, teamEvaluationSideBar);
        Register(ViewType.BenchMemberSideBar, benchMemberSideBar);
        Register(ViewType.ReplaceCompare, replaceCompareView);
        Register(ViewType.PolicyNote, policyNoteView);
    }

    void Register(ViewType type, IOrderFormationView? view)
    {
        if (view != null) views[type] = view;
    }

    void InitCommonHeader()
    {
        commonHeader.ThumbnailAttentionButton.Init(AttentionParameterModeSetting.SharedAttentionParameterMode, mode =>
        {
            foreach (var type in AttentionModeAffectedViewTypes) (GetView(type) as IAttentionModeUpdated)?.OnAttentionModeChanged(mode);
            AttentionParameterModeSetting.SharedAttentionParameterMode = mode;
        });
        commonHeader.CommonBackButton.OverrideBackButtonEvent = SceneBackKeyDelegate;
    }

    void RegisterObservers()
    {
        Own(Context.OriginOrderAsObservable().Subscribe(_ => ReloadAllActiveViews()));
        Own(Context.EditingOrderAsObservable().Subscribe(_ => ReloadAllActiveViews()));
        Own(Context.EditingCaptainIdAsObservable().Subscribe(_ => ReloadAllActiveViews()));
        Own(BuddyAchievementContext.EditingBuddyAchievementOrderAsObservable.Subscribe(_ => ReloadAllActiveViews()));
        Own(EmblemContext.EditingEmblemOrderAsObservable.Subscribe(_ => ReloadAllActiveViews()));
    }

    /// <param name="storeInfoForBack">The way back leads to what is shown now.</param>
    public void ChangeView(ViewInformation information, bool storeInfoForBack)
    {
        if (!information.IsSame(CurrentViewInformation))
        {
            if (storeInfoForBack) LastViewInformation = CurrentViewInformation;
            CurrentViewInformation = information;
            foreach (var (type, view) in views)
                if (CheckViewActive(type)) view.GetViewInstance()?.Enter();
                else view.GetViewInstance()?.Exit();
            (formationTab.Object.Active, footer.Object.Active) = (information.WithTab, information.WithFooter);
            commonHeader.SetTitle(information.HeaderTitleKey == "" ? OrderFormationTitleKey : information.HeaderTitleKey);
        }
        ReloadAllActiveViews();
    }

    /// Shows who could take the place that <see cref="Context.ReplaceBefore"/> names.
    public void ShowReplaceList() => ChangeView(ReplaceInformation, !CheckViewActive(ViewType.ReplaceList));

    public void ChangePrevView()
    {
        var last = LastViewInformation;
        LastViewInformation = null;
        if (last != null) ChangeView(last, false);
    }

    public void ReloadAllActiveViews()
    {
        DragDropUnit.UnitInDrag?.ForceReset();      // the icon may be about to show somebody else
        EmblemPieceDragEventHandler.CancelDrag();
        Context.ForgetStrengths();
        foreach (var type in CurrentViewInformation.ActiveViewList) GetView(type)?.Reload();
        commonHeader.ThumbnailAttentionButton.Object.Active = AttentionModeAffectedViewTypes.Any(CheckViewActive);
    }

    public override void Unmask()
    {
        base.Unmask();
        ReloadAllActiveViews();
    }

    public override void SceneBackKeyDelegate()
    {
        if (DragDropUnit.UnitInDrag is { } dragged) dragged.ForceReset();
        else if (EmblemPieceDragEventHandler.CancelDrag()) { }
        else if (LastViewInformation != null) ShowWarningDialog(CurrentViewInformation.Modified?.Invoke() == true, ChangePrevView);
        else LeaveNotes(() => ShowWarningDialog(HasChanges, TransitToPreviousScene));
    }

    public override void Leave(Action go) => LeaveNotes(() => ShowWarningDialog(HasChanges || CurrentViewInformation.Modified?.Invoke() == true, go));

    // While there is no line-up yet, nothing can be lost.
    static bool HasChanges => Context.EditingOrder.Count > 0 && !Context.EqualOrders;

    /// Lets the notes ask first, when they lie open.
    public void LeaveNotes(Action next)
    {
        if (!CheckViewActive(ViewType.PolicyNote) || GetView(ViewType.PolicyNote) is not IAsksBeforeLeaving notes || !notes.TryShowModifyWarningDialog(next)) next();
    }

    /// Asks before something is lost.
    public static void ShowWarningDialog(bool condition, Action callBack)
    {
        if (condition) OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("OrderCompositionConfirmTitle"),
            description = Localize.I.Get("OrderCompositionBackBody"),
            okButton = new() { text = Localize.I.Get("OrderCompositionBackOk"), color = OkCancelDialog.ButtonColor.Yellow },
        }).Where(leaves => leaves).Subscribe(_ => callBack());
        else callBack();
    }

    void TransitToPreviousScene()
    {
        if (argument.forceBackCharacterMenu) CharacterMenuScene.ChangeScene(SceneOption.ForceClearHistory);
        else SceneManager.I.ChangePrevious();
    }

    // Since the team was stored, a bond or an awakening may have made some of its members refuse each other.
    IEnumerator CheckOrderLegal()
    {
        if (Model.MyOrder.GetCannotCoexistCharacters(Context.EditingOrder).Count == 0) yield break;
        Context.EditingOrder.ForceFormat();
        Context.EditingCaptainId = Model.LineUpRules.CaptainOf(Context.EditingOrder, Context.EditingCaptainId);
        if (FormationValidator.IsValidStartingMembers(Context.EditingOrder.GetStartingMembers())) yield return RequestHelper.RequestSaveOrder(_ => { });
        OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("UrConstraintInOrderTitle"),
            description = Localize.I.Get("UrConstraintInOrderDescription"),
            okButton = new() { text = Localize.I.Get("Ok"), se = "se_004" },
            cancelButton = null,
        }).Subscribe(_ => ReloadAllActiveViews());
    }
}
