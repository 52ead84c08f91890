using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Quorvin.Scene.OrderFormation.UI;
using R3;

namespace Quorvin.Scene;

/// A line-up screen with several views, some of which are visible at a time. A derived class
/// registers the views, fills the draft and starts with <see cref="ChangeView"/>.
public abstract class LineUpSceneBase<TScene, TArgument> : SceneBase<TScene, TArgument>, ILineUpScreen where TScene : LineUpSceneBase<TScene, TArgument>
{
    /// The title of the header, unless a view has its own.
    protected virtual string TitleKey => "OrderFormationTitle";

    static readonly ViewType[] AttentionModeAffectedViewTypes =
    [
        ViewType.Formation, ViewType.BattingOrder, ViewType.PitcherRelief, ViewType.BenchMemberSideBar,
    ];

    /// In the order in which they are entered and left.
    readonly OrderedDictionary<ViewType, IOrderFormationView> views = [];

    [Layout] readonly CommonHeader commonHeader = null!;

    /// Shows a note about the latest change, as long as the line-up isn't changed again.
    (Action Tell, List<TeamCharacter> Cells)? told;

    /// The same while a view covers the line-up.
    (Action Tell, List<TeamCharacter> Cells)? putAside;

    public LineUpDraft Draft { get; } = new();

    public ViewInformation CurrentViewInformation { get; private set; } = new();

    /// The views that the back button restores, when another one is open above them.
    public ViewInformation? LastViewInformation { get; private set; }

    public IOrderFormationView? GetView(ViewType type) => views.GetValueOrDefault(type);

    public bool CheckViewActive(ViewType type) => CurrentViewInformation.ActiveViewList.Contains(type);

    protected override void SceneStart(TArgument? argument)
    {
        commonHeader.ThumbnailAttentionButton.Init(AttentionParameterModeSetting.SharedAttentionParameterMode, mode =>
        {
            foreach (var type in AttentionModeAffectedViewTypes) (GetView(type) as IAttentionModeUpdated)?.OnAttentionModeChanged(mode);
            AttentionParameterModeSetting.SharedAttentionParameterMode = mode;
        });
        commonHeader.CommonBackButton.OverrideBackButtonEvent = SceneBackKeyDelegate;
        Own(Draft.OriginOrderAsObservable().Subscribe(_ => ReloadAllActiveViews()));
        Own(Draft.EditingOrderAsObservable().Subscribe(_ => ReloadAllActiveViews()));
        Own(Draft.EditingCaptainIdAsObservable().Subscribe(_ => ReloadAllActiveViews()));
        Own(Draft.BuddyAchievementOrder.BuddyAchievementOrderAsObservable.Subscribe(_ => ReloadAllActiveViews()));
        Own(Draft.EmblemOrder.EmblemOrderAsObservable.Subscribe(_ => ReloadAllActiveViews()));
    }

    protected void Register(ViewType type, IOrderFormationView? view)
    {
        if (view != null) views[type] = view;
    }

    public void ChangeView(ViewInformation information, bool storeInfoForBack)
    {
        if (!information.IsSame(CurrentViewInformation))
        {
            if (storeInfoForBack) (LastViewInformation, putAside) = (CurrentViewInformation, PassingNote.Drop() ? told : null);
            CurrentViewInformation = information;
            foreach (var (type, view) in views)
                if (CheckViewActive(type)) view.GetViewInstance()?.Enter();
                else view.GetViewInstance()?.Exit();
            ShowControls(information);
            commonHeader.SetTitle(information.HeaderTitleKey == "" ? TitleKey : information.HeaderTitleKey);
        }
        ReloadAllActiveViews();
    }

    /// The views decide whether the tabs and the footer are visible.
    protected abstract void ShowControls(ViewInformation information);

    public void ChangePrevView()
    {
        var last = LastViewInformation;
        LastViewInformation = null;
        if (last != null) ChangeView(last, false);
        if (putAside is { } change && !Draft.EqualOrders && Draft.EditingOrder.ValueEquals(change.Cells)) change.Tell();
        putAside = null;
    }

    public void Tell(string change, Action takeBack, string kind)
    {
        told = (() => PassingNote.Show(change, takeBack, kind), Draft.EditingOrder.Copies());
        told.Value.Tell();
    }

    public void ReloadAllActiveViews()
    {
        DragDropUnit.UnitInDrag?.ForceReset();      // the icon may be about to show another girl
        EmblemPieceDragEventHandler.CancelDrag();
        Draft.ForgetStrengths();
        if (told is { } change && !Draft.EditingOrder.ValueEquals(change.Cells))
        {
            told = null;
            PassingNote.Drop();
        }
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
        else LeaveNotes(() => UnsavedLineUpDialog.Leave(Draft, goesBack: true, Save, SceneManager.I.ChangePrevious));
    }

    public override void Leave(Action go) => LeaveNotes(() =>
    {
        if (CurrentViewInformation.Modified?.Invoke() == true) ShowWarningDialog(true, go);
        else UnsavedLineUpDialog.Leave(Draft, goesBack: false, Save, go);
    });

    /// Saves the line-up, or explains why that isn't possible.
    protected abstract void Save(Action saved);

    public void LeaveNotes(Action next)
    {
        if (!CheckViewActive(ViewType.PolicyNote) || GetView(ViewType.PolicyNote) is not IAsksBeforeLeaving notes || !notes.TryShowModifyWarningDialog(next))
            next();
    }

    public virtual void Propose(LineUpProposal proposal) { }

    public virtual void CelebrateRank() { }

    public virtual void Conclude(bool isWeaker) { }

    /// Asks before changes are lost.
    static void ShowWarningDialog(bool condition, Action callBack)
    {
        if (condition) OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("OrderCompositionConfirmTitle"),
            description = Localize.I.Get("OrderCompositionBackBody"),
            okButton = new() { text = Localize.I.Get("OrderCompositionBackOk") },
        }).Where(leaves => leaves).Subscribe(_ => callBack());
        else callBack();
    }
}
