using Quorvin.Dirarorev;

namespace Quorvin;

/// The interface for commands and controls.
public sealed partial class DirarorevManager
{
    /// A tap would lead on.
    public bool WaitsForPlayer => vmState is { Input: true } && !TypedTexts.Exists(text => text.IsTyping);

    /// True waits for a tap.
    public void SetInput(bool value)
    {
        if (vmState == null) return;
        vmState.Input = value;
        wasAsking = false;
        SetPromptActiveOnTheScene(WaitsForPlayer);
        if (value)
        {
            HideDownloadScreen();
            Machine.IsSkippingFrame = true;
            if (!skipsAll) return;
            skipHoldLeft = skipInterval;
            CoreDebug.Log("[DirarorevManager] Skip All Interval");
        }
        else
        {
            OnOneClick = false;
            CoreDebug.Log("[DirarorevManager] input TAPPED!!");
        }
    }

    /// From now on a tap leads on, instead of completing the text.
    internal void OnTextComplete()
    {
        if (WaitsForPlayer) SetPromptActiveOnTheScene(true);
    }

    /// Pauses the script for the rest of the frame or, when turned off, for one more frame.
    public void SetLockState(bool on)
    {
        if (!on) lockedFrames = FramesLockedAfterwards;
        else if (vmState != null) vmState.Lock = true;
    }

    public void CancelWaitState()
    {
        if (vmState != null) vmState.Wait = false;
    }

    public void TriggerWaitCounter(float seconds)
    {
        waitLeft += seconds;
        waitsForTime = true;
    }

    public void StopWaitCounter()
    {
        (waitLeft, waitsForTime) = (0, false);
        CancelWaitState();
    }

    public void InternalPause(bool on)
    {
        if (vmState != null) vmState.Pause = on;
    }

    public void SetPromptActiveOnTheScene(bool value) => MainScene?.SetPromptActiveOnTheScene(value);

    public void EnqueueLog(string log, SpokenLine? voice = null) => Record?.Log?.Enqueue(log, voice);

    /// Adds a colored, indented line to the backlog.
    public void EnqueueRichLog(string log, string colorCode, int indentWidth, SpokenLine? voice = null)
    {
        string indent = new('\u3000', indentWidth);
        EnqueueLog(indent + $"<color={colorCode}>{log}</color>".Replace("<br>", "\n").Replace("\n", "\n" + indent), voice);
    }

    public void SetFastForwardButtonNotActive() => MainScene?.SetFastForwardButtonNotActive();
    public void SetSkipAllIntervalX2() => skipInterval = SkipAllIntervalX2;
    public void SetSkipAllIntervalX3() => skipInterval = SkipAllIntervalX3;
    public static bool IsPaused() => I is { vmState.Pause: true };

    public static void Pause()
    {
        I?.InternalPause(true);
        CoreDebug.Log("[DirarorevManager] Dirarorev is PAUSED!");
    }

    public static void Resume()
    {
        I?.InternalPause(false);
        CoreDebug.Log("[DirarorevManager] Dirarorev is RESUMED!");
    }

    /// Skips from line to line until it is turned off.
    public static void DoSkipAll(bool on)
    {
        if (I is not { } manager || (on ? RefusesSkip() : IsPaused())) return;
        manager.skipsAll = on;
        if (!on) return;
        DoSkipSingle();
        if (manager.vmState != null) manager.vmState.Input = false;
    }

    /// Completes all animations or, if there are none, skips to the player's next choice.
    public static void DoSkipSingle()
    {
        if (I is not { } manager || RefusesSkip()) return;
        manager.skipsLine = true;
        if (TweenManager.IsTweening) TweenManager.SkipsAllTweenMonitors();
        else if (manager.vmState != null) manager.vmState.Input = false;
        manager.StopWaitCounter();
    }

    static bool RefusesSkip()
    {
        if (!IsPaused()) return false;
        CoreDebug.LogWarning("[DirarorevManager] Dirarorev is PAUSED! Can not Skip!!");
        return true;
    }
}
