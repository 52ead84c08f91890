using System.Collections;

namespace Quorvin.GUI;

/// The cover over everything while the game is busy. It stays visible while any code holds it through a
/// <see cref="Handler"/>, and shows the highest kind that was requested.
public sealed partial class LoadingScreen : Component
{
    /// With several holders, the highest value wins.
    public enum ScreenType
    {
        /// Invisible, but blocks all input.
        None,
        RightInTransition,
        LeftInTransition,
        MapTransition,
        Transparent,
        Opaque,
        OpaqueWithTips,
        OnDemandDownload,
        AssetDownload,

        /// Keeps the last picture, and ends in a white flash.
        TutorialWhite,
    }

    // Seconds for which the last screen stays visible, so that a short wait shows no loading page.
    const float ShortWait = 0.4f;

    // Seconds until a tip appears, and its minimum duration, so that it can be read.
    const float TipComes = 1.5f, TipStays = 2;

    enum Sequence { Entry, Shown, Hidden }

    // Weak references, so that a forgotten hold ends with its owner.
    readonly List<WeakReference<Handler>> handlers = [];
    List<LoadingScreenPart> parts = [];
    Engine.Sequence? moving;
    double tipSince;
    ScreenType currentScreenType;
    Sequence currentSequence = Sequence.Hidden;

    /// Blocks the pointer for everything below while the loading screen is visible.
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

    // Also releases holds whose owners no longer exist.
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
