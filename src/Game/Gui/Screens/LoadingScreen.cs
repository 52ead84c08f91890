using System.Collections;

namespace Quorvin.GUI;

/// The one cover over everything while the game is busy. It shows while anybody holds it through a
/// <see cref="Handler"/>, always the highest kind that was asked for.
public sealed partial class LoadingScreen : Component
{
    /// Higher values win while several hold the screen.
    public enum ScreenType
    {
        /// Nothing to be seen, but no input either.
        None,
        RightInTransition,
        LeftInTransition,
        MapTransition,
        Transparent,
        Opaque,
        OpaqueWithTips,
        OnDemandDownload,
        AssetDownload,

        /// Keeps the last picture, and leaves in a white flash.
        TutorialWhite,
    }

    // Seconds that the last screen stays visible first, so that a short wait shows no page at all.
    const float ShortWait = 0.4f;

    // Seconds until a tip appears, and those that it stays at least, so that it can be read.
    const float TipComes = 1.5f, TipStays = 2;

    enum Sequence { Entry, Shown, Hidden }

    // Weak, so that a hold that was forgotten ends with its owner.
    readonly List<WeakReference<Handler>> handlers = [];
    List<LoadingScreenPart> parts = [];
    Engine.Sequence? moving;
    double tipSince;
    ScreenType currentScreenType;
    Sequence currentSequence = Sequence.Hidden;

    /// Takes the pointer away from everything below while the screen shows.
    [Layout] readonly Canvas raycaster = null!;

    protected override void OnCreated()
    {
        parts = Object.AllInChildren<LoadingScreenPart>(inactive: true);
        foreach (var part in parts) part.Object.Active = false;
        raycaster.TakesInput = false;
    }

    protected override void OnFrame() => Release(null);

    static float TimeToCover(ScreenType type) => type switch
    {
        ScreenType.RightInTransition or ScreenType.LeftInTransition => 0.5f,
        ScreenType.MapTransition => 0.3f,
        _ => 0,
    };

    static bool IsTransitionEffect(ScreenType type) => TimeToCover(type) > 0;

    void Retain(Handler handler, ScreenType type)
    {
        if (currentScreenType < type) SetScreenType(type);
        foreach (var held in handlers)
            if (held.TryGetTarget(out var holder) && holder == handler) return;
        handlers.Add(new(handler));
        if (handlers.Count == 1) Show();
    }

    // Also lets go of the holds whose owners are gone.
    void Release(Handler? handler)
    {
        int before = handlers.Count;
        for (int i = before - 1; i >= 0; i--)
            if (!handlers[i].TryGetTarget(out var holder) || holder == handler) handlers.RemoveAt(i);
        if (handlers.Count == 0 && before > 0) Hide();
    }

    void Show()
    {
        moving?.Stop();
        raycaster.TakesInput = true;
        if (IsTransitionEffect(currentScreenType)) moving = Run(Cover(TimeToCover(currentScreenType)));
        else currentSequence = Sequence.Shown;
    }

    IEnumerator Cover(float seconds)
    {
        currentSequence = Sequence.Entry;
        yield return Wait.Seconds(seconds);
        currentSequence = Sequence.Shown;
    }

    void Hide()
    {
        moving?.Stop();
        bool slowly = IsTransitionEffect(currentScreenType);
        SetScreenType(ScreenType.None);
        if (slowly) moving = Run(Uncover());
        else SetHidden();
    }

    IEnumerator Uncover()
    {
        while (parts.Exists(part => part.Object.Active)) yield return null;
        SetHidden();
    }

    void SetHidden()
    {
        currentSequence = Sequence.Hidden;
        raycaster.TakesInput = false;
    }

    bool HasFreshTip => World.Drawn && currentScreenType == ScreenType.OpaqueWithTips && World.RealTime >= tipSince && World.RealTime < tipSince + TipStays;

    void SetScreenType(ScreenType type)
    {
        if (type == ScreenType.OpaqueWithTips) tipSince = World.RealTime + TipComes;
        currentScreenType = type;
        bool unseen = World.Drawn && World.StillUntil > World.RealTime;
        bool mayBeShort = type == ScreenType.OpaqueWithTips || type == ScreenType.AssetDownload && unseen;
        World.StillUntil = mayBeShort ? World.RealTime + ShortWait : 0;
        foreach (var part in parts) part.SetActiveByScreenType(type, unseen);
    }
}
