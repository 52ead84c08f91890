using System.Collections;
using R3;

namespace Quorvin.GUI;

/// Base of all dialogs. Derive from one of its generic forms, and name the layout after the class: "Dialog/MyDialog".
public abstract class DialogBase : Component
{
    const string MaskObjectTemplatePath = "UI/DialogMask";
    const string DialogAnimatorPath = "UI/DialogAnimation/Con_dialog";
    const string AnimationKey = "animating";
    const int OrderStep = 100;

    // An earlier tap beside the dialog was meant for the screen behind it.
    const double SecondsToSee = 0.7;

    Canvas? canvas;
    Animator? animator;
    double opened;

    [Layout] public bool AnimationEnable { get; set; } = true;

    /// For dialogs that take long to create: the dialog is kept after closing and reused until the screen changes.
    [Layout] public bool CacheAllow { get; private set; }

    /// Whether the back key and a tap beside the dialog call <see cref="OnBackEvent"/>.
    [Layout] public bool BackKeyEnable { get; set; } = true;

    /// Replaces the usual shade behind the dialog, for dialogs that explain the screen behind them.
    [Layout] public Fill? Shade { get; private set; }

    /// The dialog is shown above loading screens.
    public bool SystemDialog { get; private set; }

    public SceneObject? MaskObject { get; private set; }
    public Canvas Canvas => canvas ??= Object.GetOrAdd<Canvas>();
    public bool NowAnimating => animator?.GetBool(AnimationKey) ?? false;

    public void Back()
    {
        if (BackKeyEnable && !NowAnimating) OnBackEvent();
    }

    /// Called by a <see cref="Door"/> on the dialog; <paramref name="go"/> opens the place that it leads to.
    public virtual void Leave(Action go) => SceneManager.I.CurrentScene!.Leave(go);

    protected virtual void OnBackEvent() => DialogManager.CloseDialog(this);

    protected virtual bool IsTapBesideMeant => World.RealTime > opened + SecondsToSee;

    protected virtual void OnTapBeside() => BackActionManager.I.BackAction();

    /// Passes the tap that closed this dialog on to the button behind it.
    protected void PressBelow(Predicate<Button>? meant = null) => World.Sequences.Run(PressBehind(meant));

    static IEnumerator PressBehind(Predicate<Button>? meant)
    {
        yield return null;
        var below = World.Current.Pointer.Over?.InParents<Button>();
        while (ButtonExtensions.Muted) yield return null;
        if (below.Alive() && DialogManager.FrontDialog == null && meant?.Invoke(below) != false) World.Current.Pointer.Tap(below.Object);
    }

    /// Runs at every opening, before <c>Show(argument)</c>.
    public virtual void Show() { }

    /// Runs at every closing, while the dialog is still in front.
    public virtual void Hide() { }

    /// Runs once, after the dialog was created.
    public virtual void Load() { }

    /// Runs once, before the dialog is destroyed.
    public virtual void Unload() { }

    /// Ends the wait for an answer when the dialog has closed without one.
    internal virtual void EndReturn() { }

    internal void Init(bool isSystemDialog, DialogBase? front)
    {
        SystemDialog = isSystemDialog;
        Object.Layer = GUIDefine.UiLayerName;
        Canvas.Camera = SceneManager.I.CurrentScene?.MainCamera;
        Canvas.SortingLayer = GUIDefine.DialogSortingLayerName;
        Canvas.Order = front == null ? 0 : front.Canvas.Order + OrderStep;
        // A dialog above a system dialog has to be one, too, or it would be hidden.
        Canvas.Overlay = isSystemDialog || front is { Canvas.Overlay: true };
        Object.Active = true;
        opened = World.RealTime;
        InitMask();
        if (AnimationEnable) InitAnimation();
    }

    // Dims the screen. It lies behind the dialog's own frame, so it needs a separate canvas.
    void InitMask()
    {
        if (!MaskObject.Alive())
        {
            MaskObject = Layouts.Get(MaskObjectTemplatePath).Copy(Object);
            MaskObject.SiblingIndex = 0;
            if (Shade is { } shade) MaskObject.Get<Shape>()!.Fill = shade;
            MaskObject.GetOrAdd<Button>().OnOneClick(() =>
            {
                if (BackKeyEnable && IsTapBesideMeant) OnTapBeside();
            });
        }
        var behind = MaskObject.GetOrAdd<Canvas>();
        (behind.SortingLayer, behind.Order) = (Canvas.SortingLayer, Canvas.Order - 1);
        MaskObject.Active = true;
    }

    void InitAnimation()
    {
        animator = Object.GetOrAdd<Animator>();
        animator.Controller ??= Layouts.Get(DialogAnimatorPath).Get<Animator>()!.Controller;
    }
}

public abstract class DialogBase<TDialog> : DialogBase where TDialog : DialogBase<TDialog>
{
    /// Null when the dialog has no layout.
    public static TDialog? Open() => DialogManager.ShowDialog(typeof(TDialog)) as TDialog;

    public void Close() => DialogManager.CloseDialog(this);
}

/// A dialog with an argument.
public abstract class DialogBase<TDialog, TArgument> : DialogBase<TDialog>, IArgumentedDialog<TArgument>
    where TDialog : DialogBase<TDialog, TArgument>
{
    public static TDialog? Open(TArgument argument) => DialogManager.ShowDialog(typeof(TDialog), argument) as TDialog;

    /// Runs at every opening, after Show(). With cacheAllow the dialog still shows its last argument, so set every field.
    public virtual void Show(TArgument argument) { }
}

/// A dialog that returns a result.
public abstract class DialogBase<TDialog, TArgument, TReturn> : DialogBase<TDialog, TArgument>, IObservableDialog<TReturn>
    where TDialog : DialogBase<TDialog, TArgument, TReturn>
{
    Subject<TReturn>? returnObservable;

    /// Opens the dialog once for each subscription and delivers its result; a dialog closed without one just completes.
    /// <param name="createDialogOnLoadingScreen">Opens it above loading screens.</param>
    public static Observable<TReturn> OpenAsObservable(TArgument argument = default!, bool createDialogOnLoadingScreen = false) =>
        DialogManager.ShowDialogAsObservable<TArgument, TReturn>(typeof(TDialog), argument, createDialogOnLoadingScreen);

    /// Opens the dialog and waits until it closes for any reason.
    /// <param name="then">Receives the result, or the default when there is none.</param>
    /// <param name="createDialogOnLoadingScreen">Opens it above loading screens.</param>
    public static Wait Ask(TArgument argument = default!, Action<TReturn?>? then = null, bool createDialogOnLoadingScreen = false) => Wait.For(done =>
    {
        TReturn? answer = default;
        OpenAsObservable(argument, createDialogOnLoadingScreen).Subscribe(result => answer = result, _ =>
        {
            done();
            then?.Invoke(answer);
        });
    });

    public Observable<TReturn> OnReturnObservable() => returnObservable ??= new();

    /// Whether any code waits for the result.
    protected bool IsAwaited => returnObservable != null;

    /// The result is delivered first: a dialog that is opened in response lies above this one and stays open.
    public void Close(TReturn result)
    {
        var answer = returnObservable;
        returnObservable = null;
        answer?.OnNext(result);
        answer?.OnCompleted();
        Close();
    }

    internal sealed override void EndReturn()
    {
        var answer = returnObservable;
        returnObservable = null;
        answer?.OnCompleted();
    }
}
