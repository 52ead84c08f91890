using System.Collections;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using R3;

namespace Quorvin.Scene;

/// Where the player puts her school's team together.
[TipsTag("common")]
[SceneManifest("OrderFormation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OrderFormationScene : LineUpSceneBase<OrderFormationScene, OrderFormationScene.Argument>
{
    public sealed class Argument
    {
        /// A ranking or tournament in which some cards bring more than others.
        public uint? rankingBonusId;
        public int? competitionId;

        /// Somebody takes her place, and there is nothing else to do here.
        public ulong? leavingId;

        /// The strongest line-up is there already and only waits to be confirmed.
        public bool proposesBest;

        /// The same with a certain one.
        public LineUpProposal? proposal;

        /// What it begins with.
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

    /// The screen while it is shown.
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

    /// Says who comes and who goes, for long enough to take it back.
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

    /// What has made the stored line-up stronger may have earned something. It waits until nothing else asks for the player's attention,
    /// and until the line-up that she sees is the stored one.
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

    // What is confirmed is done, unless somebody is still missing or more has been changed meanwhile.
    IEnumerator GoOn(bool isWeaker)
    {
        yield return isWeaker ? UntilQuiet() : CelebrateRankWhenQuiet();      // what she has earned before waits at its button
        while (DialogManager.FrontDialog != null) yield return null;        // what the new rank has brought
        if (CurrentInstance == this && Leaving == null && Draft.EqualOrders) SceneManager.I.ChangePrevious();
    }

    // Who stands in for her can be changed at any time, so nobody is asked. The player only chooses where the game finds no one.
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
        // Where the bench lies beside those who could come in, they keep clear of it.
        noteSpace.Rect.Position = new(0, CheckViewActive(ViewType.ReplaceList) ? NotesAboveBench : 0);
    }

    // Since the team was stored, a bond or an awakening may have made some of its members refuse each other.
    IEnumerator CheckOrderLegal()
    {
        if (Model.MyOrder.GetCannotCoexistCharacters(Draft.EditingOrder).Count == 0) yield break;
        Draft.EditingOrder.ForceFormat();
        Draft.RenewCaptain();
        if (FormationValidator.IsValidStartingMembers(Draft.EditingOrder.GetStartingMembers())) yield return RequestHelper.RequestSaveOrder(Draft, _ => { });
        UrQuestion.TellParting().Subscribe(_ => ReloadAllActiveViews());
    }
}
