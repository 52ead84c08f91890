using R3;

namespace Quorvin.Manager;

/// The open dialogs, the front one last, and closed ones that are kept for reuse until the screen changes.
public static class DialogManager
{
    static readonly PerWorld<List<DialogBase>> Active = new(() => []);
    static readonly PerWorld<Dictionary<Type, List<DialogBase>>> Cache = new(() => []);

    public static DialogBase? FrontDialog => Active.Value.LastOrDefault();

    public static bool ActiveDialogsContains(Type dialogType) =>
        Active.Value.Exists(dialog => dialog.Object.ActiveInTree && dialog.Object.Components.Any(dialogType.IsInstanceOfType));

    /// Null when there is no such dialog.
    public static DialogBase? ShowDialog(Type dialogType, bool isSystemDialog = false)
    {
        var dialog = Prepare(dialogType, isSystemDialog);
        if (dialog != null) Show(dialog);
        return dialog;
    }

    public static DialogBase? ShowDialog<TArgument>(Type dialogType, TArgument argument, bool isSystemDialog = false)
    {
        var dialog = ShowDialog(dialogType, isSystemDialog);
        (dialog as IArgumentedDialog<TArgument>)?.Show(argument);
        return dialog;
    }

    public static Observable<TReturn> ShowDialogAsObservable<TArgument, TReturn>(Type dialogType, TArgument argument, bool isSystemDialog = false) =>
        Observable.Create<TReturn>(observer =>
        {
            if (Prepare(dialogType, isSystemDialog) is not { } dialog)
            {
                observer.OnCompleted();
                return Disposable.Empty;
            }
            // Subscribes before the dialog shows, since it may answer at once.
            var subscription = ((IObservableDialog<TReturn>)dialog).OnReturnObservable()
                .Subscribe(observer.OnNext, observer.OnErrorResume, observer.OnCompleted);
            Show(dialog);
            (dialog as IArgumentedDialog<TArgument>)?.Show(argument);
            return subscription;
        });

    /// Does nothing if the dialog is closed already, for example because its answer has changed the screen.
    public static void CloseDialog(DialogBase? dialog)
    {
        if (dialog == null || !Active.Value.Contains(dialog)) return;
        if (dialog.Object.ActiveInTree) ModalScreenManager.I.FadeFromLastFrame();
        dialog.EndReturn();
        if (Active.Value.Contains(dialog)) dialog.Hide();
        if (!Active.Value.Remove(dialog)) return;       // a subscriber has changed the screen
        if (dialog.CacheAllow) dialog.Object.Active = false;
        else Discard(dialog);
        ResetDialogMask();
    }

    public static void CloseAll()
    {
        foreach (var dialog in Active.Value.ToArray()) CloseDialog(dialog);
    }

    /// Closes all dialogs and keeps none for reuse.
    public static void Clear()
    {
        CloseAll();
        var cached = Cache.Value.Values.SelectMany(list => list).ToArray();
        Cache.Value.Clear();
        foreach (var dialog in cached)
            if (dialog.Alive()) Discard(dialog);
    }

    /// Called when the next screen is loaded. Closes the dialogs that the previous screen has
    /// opened since the change began; those above loading screens stay.
    public static void MoveTo(Engine.Scene next)
    {
        foreach (var dialog in Active.Value.Where(dialog => dialog.Object.Scene != next).ToArray())
            if (dialog.SystemDialog)
            {
                World.Current.Scenes.Keep(dialog.Object);
                dialog.Canvas.Camera = next.Find<SceneBase>()?.MainCamera;
            }
            else CloseDialog(dialog);
    }

    static DialogBase? Prepare(Type dialogType, bool isSystemDialog)
    {
        if (GetFreeDialog(dialogType) is not { } dialog) return null;
        dialog.Init(isSystemDialog, FrontDialog);
        Active.Value.Add(dialog);
        ResetDialogMask();
        return dialog;
    }

    static void Show(DialogBase dialog)
    {
        Log.Info($"Dialog {dialog.GetType().Name}");
        dialog.Show();
    }

    static void Discard(DialogBase dialog)
    {
        dialog.Unload();
        dialog.Object.Active = false;       // destroyed objects would stay visible until the end of the frame
        dialog.Object.Destroy();
    }

    static DialogBase? GetFreeDialog(Type dialogType)
    {
        if (Cache.Value.TryGetValue(dialogType, out var known))
        {
            known.RemoveAll(dialog => dialog.Destroyed);
            if (known.Find(dialog => !Active.Value.Contains(dialog)) is { } free) return free;
        }
        if (CreateDialog(dialogType) is not { } made) return null;
        if (made.CacheAllow)
        {
            if (known == null) Cache.Value[dialogType] = known = [];
            known.Add(made);
        }
        made.Own(Disposable.Create(() => Forget(made)));
        made.Load();
        return made;
    }

    static DialogBase? CreateDialog(Type dialogType)
    {
        string path = $"Dialog/{dialogType.Name}";
        if (Layouts.Find(path) is not { } layout)
        {
            Log.Error($"There is no layout '{path}'");
            return null;
        }
        var copy = layout.Copy();
        if (copy.Get<DialogBase>() is { } dialog) return dialog;
        copy.DestroyNow();
        Log.Error($"'{path}' is no dialog");
        return null;
    }

    // A dialog that was destroyed while it was open must not stay in the list as an invisible front dialog.
    static void Forget(DialogBase dialog)
    {
        if (!Active.Value.Remove(dialog)) return;
        Log.Error($"The dialog '{dialog.Object.Name}' was destroyed while it was open");
        dialog.EndReturn();
        ResetDialogMask();
    }

    /// The front dialog dims the screen and handles taps beside it. A dialog that explains the screen leaves the dimming to the dialog behind it.
    static void ResetDialogMask()
    {
        ButtonExtensions.LookAnew();
        bool dims = true;
        foreach (var dialog in Active.Value.AsEnumerable().Reverse())
        {
            if (dialog.MaskObject.Alive()) dialog.MaskObject.Active = dims;
            dims &= dialog.Shade is { IsClear: true };
        }
    }
}
