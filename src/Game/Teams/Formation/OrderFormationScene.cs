using System.Collections;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using R3;

namespace Quorvin.Scene;

/// The main screen for the school's line-up.
[TipsTag("common")]
[SceneManifest("OrderFormation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrderFormationScene : LineUpSceneBase<OrderFormationScene, OrderFormationScene.Argument>
{
    public sealed class Argument
    {
        /// A ranking or tournament in which some cards have a bonus.
        public uint? rankingBonusId;
        public int? competitionId;

        /// The screen was opened only to replace this girl.
        public ulong? leavingId;

        /// Opens with the strongest line-up, which only has to be confirmed.
        public bool proposesBest;

        /// Opens with this line-up, which only has to be confirmed.
        public LineUpProposal? proposal;

        /// The first tab.
        public TabMode tab;
    }

    const float TimeToArrive = 0.6f, NotesAboveBench = 40;

    Argument argument = new();

    [Layout] readonly FormationTab formationTab = null!;
    [Layout] readonly Footer footer = null!;
    [Layout] readonly SceneObject noteSpace = null!;
    [Layout] readonly IOrderFormationView? formationView, reliefView, battingOrderView, replaceListView, replaceCompareView, policyNoteView;
    [Layout] readonly IOrderFormationView? teamSkillSideBar, teamEvaluationSideBar, benchMemberSideBar;
    [Layout] readonly IOrderFormationView? teamSkillDetailOverlay, buddyAchievementDetailOverlay, emblemDetailOverlay, captainSettingOverlay;

    /// The visible instance.
    public static OrderFormationScene? CurrentInstance => SceneManager.I.CurrentScene as OrderFormationScene;

    protected override void SceneStart(Argument? argument)
    {
        base.SceneStart(argument);
        this.argument = argument ?? new();
        Run(Init());
    }

    IEnumerator Init()
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips);
        RegisterViews();
        formationTab.Refresh(argument.tab);
        bool ready = false;
        yield return RequestHelper.RequestSceneInit(succeeded => ready = succeeded);
        if (!ready) yield break;
        Draft.Init();
        (Draft.RankingBonusId, Draft.CompetitionId) = (argument.rankingBonusId, argument.competitionId);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToOrderComposition);
        ChangeView(FormationTab.FromTabMode(argument.tab), false);
        if (Leaving is { } leaving) Run(Relieve(leaving));
        yield return CheckOrderLegal();
        if (argument.proposesBest) footer.ProposeBest();
        if (argument.proposal is { } proposal) Propose(proposal);
    }

    protected override void Save(Action saved) => RequestHelper.Save(Draft, saved);

    public override void Propose(LineUpProposal proposal) => Run(Try(proposal));

    /// Tries a line-up and names the girls who change. The player can undo it while the note is visible.
    IEnumerator Try(LineUpProposal proposal)
    {
        Draft.SetEditingOrder(proposal.Cells.Copies(), Model.MyOrder.ChooseCaptain(proposal.Cells, Draft.EditingCaptainId));
        ReloadAllActiveViews();
        var proposed = Draft.EditingOrder;
        yield return UntilQuiet();
        if ((proposal.Substitution?.ShortWords ?? proposed.NamesSince(Draft.OriginOrder)) is { } words && Draft.EditingOrder == proposed && !Draft.EqualOrders)
            Tell(words, TakeBack, "ChangeToast");

        void TakeBack()
        {
            Draft.SetEditingOrder(Draft.OriginOrder.Copies(), Draft.OriginCaptainId);
            ReloadAllActiveViews();
        }
    }

    /// A stronger saved line-up may have earned rewards. They are shown when no other dialog is open and when the visible line-up is the saved one.
    public override void CelebrateRank()
    {
        if (Draft.EqualOrders) Run(CelebrateRankWhenQuiet());
    }

    IEnumerator UntilQuiet()
    {
        yield return Wait.Seconds(TimeToArrive);
        while (DialogManager.FrontDialog != null || footer.OrderSaveAnimation.IsShown || SceneManager.I.Requesting
            || CurrentInstance != this) yield return null;
    }

    IEnumerator CelebrateRankWhenQuiet()
    {
        yield return UntilQuiet();
        if (TeamEvaluationRewardHelper.HasReceivableReward()) yield return Wait.For(TeamEvaluationRewardHelper.ShowTeamEvaluationMission);
    }

    public override void Conclude(bool isWeaker) => Run(GoOn(isWeaker));

    TeamCharacter? Leaving => argument.leavingId is { } id ? Draft.EditingOrder.Find(cell => cell.id == id) : null;

    // Leaves the screen after a confirmation, unless a place is empty or there were further changes.
    IEnumerator GoOn(bool isWeaker)
    {
        yield return isWeaker ? UntilQuiet() : CelebrateRankWhenQuiet();      // earlier rewards wait at their button
        while (DialogManager.FrontDialog != null) yield return null;        // the rewards of the new rank
        if (CurrentInstance == this && Leaving == null && Draft.EqualOrders) SceneManager.I.ChangePrevious();
    }

    // The replacement can be changed at any time, so the game chooses her. The player only chooses if the game finds none.
    IEnumerator Relieve(TeamCharacter leaving)
    {
        yield return Wait.Seconds(TimeToArrive);
        if (Draft.Relieve(leaving) != null) footer.ProcessConfirmOrder();
        else if (Leaving is { } place) (GetView(ViewType.Formation) as PlacesView)?.ChooseFor(place);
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

    protected override void ShowControls(ViewInformation information)
    {
        (formationTab.Object.Active, footer.Object.Active) = (information.WithTab, information.WithFooter);
        // When the bench is beside the candidates, the notes must not cover them.
        noteSpace.Rect.Position = new(0, CheckViewActive(ViewType.ReplaceList) ? NotesAboveBench : 0);
    }

    // Since the team was saved, a link or an awakening may have made some of its members incompatible.
    IEnumerator CheckOrderLegal()
    {
        if (Model.MyOrder.GetCannotCoexistCharacters(Draft.EditingOrder).Count == 0) yield break;
        Draft.EditingOrder.ForceFormat();
        Draft.RenewCaptain();
        if (FormationValidator.IsValidStartingMembers(Draft.EditingOrder.GetStartingMembers())) yield return RequestHelper.RequestSaveOrder(Draft, _ => { });
        UrQuestion.TellParting().Subscribe(_ => ReloadAllActiveViews());
    }
}
