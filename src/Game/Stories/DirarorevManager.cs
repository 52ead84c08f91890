using System.Collections;
using Quorvin.Dirarorev;
using Quorvin.Dirarorev.Data;

namespace Quorvin;

/// Plays a drama: loads the script, runs it frame by frame, and decides when a waiting step is complete.
public sealed partial class DirarorevManager : Component
{
    const float SkipAllIntervalX2 = 1, SkipAllIntervalX3 = 0, StartDelay = 0.1f;
    const int FramesLockedAfterwards = 1;

    static readonly PerWorld<DirarorevManager?> Current = new(() => null);

    VMState? vmState;
    int lockedFrames;
    float waitLeft, skipInterval, skipHoldLeft, readingTimeLeft;
    bool waitsForTime, skipsAll, skipsLine, wasAsking, tapsByItself, ended;
    Action? onEnd;

    /// The current instance.
    public static DirarorevManager? I => Current.Value;

    /// The parent of all objects of the drama.
    [Layout] public SceneObject? rootObject;

    public DirarorevMainScene? MainScene { get; private set; }

    /// The player is skipping from line to line.
    public bool SkipAllStatus { get; set; }

    /// The drama reads on automatically.
    public bool AutoTapStatus { get; set; }

    /// The player has tapped since the last wait.
    public bool OnOneClick { get; set; }

    /// The script has its own loading screen, which replaces that of the download.
    public bool HasLoadingShowCommand { get; set; }
    public LoadingScreen.Handler? OnDemandLoadingHander { get; set; }

    public bool IsMessageSpeedIgnored { get; set; }
    public string CurrentSpeaker { get; set; } = "";

    /// The steps are synchronized with the music.
    public bool IsBgmSynchronizing { get; set; }

    /// The visible texts that are still being typed.
    internal List<TextController> TypedTexts { get; } = [];

    static ScriptVM Machine => ScriptVM.GetInstance();
    DirarorevParameter? Record => MainScene?.SceneParameter;

    protected override void OnCreated() => Current.Value = this;

    protected override void OnDestroyed()
    {
        HideDownloadScreen();
        if (Current.Value != this) return;
        Machine.CleanUp();
        Current.Value = null;
    }

    /// Loads the script and creates its commands. False when there is no such script.
    public bool FirstStepAtStart(DirarorevMainScene scene, string file, bool downloadEnabled, Action? finishCallback)
    {
        CoreDebug.Log("[DirarorevManager] START");
        (MainScene, onEnd) = (scene, finishCallback);
        var scripts = new DramaScripts();
        if (scripts.Open(file) is not { } script)
        {
            CoreDebug.LogError($"[DirarorevManager] script file loading is failed. {file}");
            return false;
        }
        Machine.CleanUp(); // the previous drama may still be fading out
        if (CommonDef.FindBase(CommonDef.StageLayer.First) is { } stage) AddCommands(stage);
        Machine.LoadWithDependency(script, scripts.Open);
        Run(Prepare(scripts, downloadEnabled));
        return true;
    }

    IEnumerator Prepare(DramaScripts scripts, bool downloadEnabled)
    {
        double begun = World.Time;
        if (downloadEnabled && rootObject?.Get<DirarorevAssetBundleLoader>() is { } loader)
        {
            yield return loader.LoadOnDemand(scripts.Texts);
            if (loader.Failed) yield break;
        }
        yield return Wait.For(scripts.ComposeFigures());
        if (World.Time < begun + StartDelay) yield return Wait.Seconds((float)(begun + StartDelay - World.Time));
        SecondStepAtStart();
    }

    /// The download has its own loading screen, which has to be gone before the first input.
    public void HideDownloadScreen()
    {
        OnDemandLoadingHander?.Dispose();
        OnDemandLoadingHander = null;
    }

    /// Everything is loaded: the first step runs in the next frame.
    public void SecondStepAtStart()
    {
        AudioManager.I.StopBgm();
        CoreDebug.InitStatistics();
        vmState = Machine.CreateState(Record?.Label ?? "start");
        SetSystemVariables();
        MainScene!.ApplyFastForward();
    }

    protected override void OnFrame()
    {
        if (vmState is not { } state) return;
        if (IsBgmSynchronizing)
        {
            if (!state.ExecBgmSync()) IsBgmSynchronizing = false;
            if (state.End) InternalProcessEnd();
            return;
        }
        if (skipsAll && !state.Pause && !SkipsOn(state)) return;
        state.Exec(skipsAll || skipsLine);
        CountDownAutoTap(state);
        CountDownWait(state);
        if (state.Error) Fail(state);
        else if (state.End) InternalProcessEnd();
        else Release(state);
    }

    /// Whether the line has been visible as long as the speed requires.
    bool SkipsOn(VMState state)
    {
        if (IsRewardPlaying) return false;
        if (skipHoldLeft > 0)
        {
            skipHoldLeft -= World.Delta;
            return false;
        }
        skipHoldLeft = 0;
        state.Input = false;
        return true;
    }

    bool IsRewardPlaying => MainScene is { rewardManager.IsPlaying: true };

    void CountDownAutoTap(VMState state)
    {
        if (skipsAll || !AutoTapStatus)
        {
            tapsByItself = false;
            return;
        }
        if (state is { Input: true, Wait: false, Pause: false })
        {
            var typing = TypedTexts.FindAll(text => text.IsTyping);
            if (!wasAsking) (readingTimeLeft, tapsByItself) = (ReadingTime.Of(string.Concat(typing.Select(text => text.GetOriginalText()))), false);
            else if ((readingTimeLeft -= World.Delta) <= 0) (readingTimeLeft, tapsByItself) = (0, true);
            // With slow typing, the player still needs time to read the end of the text.
            if (typing.Count > 0) readingTimeLeft = Math.Max(readingTimeLeft, ReadingTime.Pause);
        }
        wasAsking = state.Input;
    }

    void CountDownWait(VMState state)
    {
        if (!waitsForTime) return;
        if (waitLeft > 0) waitLeft -= World.Delta;
        if (waitLeft <= 0) (waitLeft, waitsForTime, state.Wait) = (0, false, false);
    }

    void Fail(VMState state)
    {
        CoreDebug.LogError("[DirarorevManager] Runtime error.\n" + state.ErrorDetail.TrimEnd());
        vmState = null;
        MainScene!.ChangeSceneOnError();
    }

    /// Stops waiting for the player when she has tapped and the text is complete.
    void Release(VMState state)
    {
        if (state.Lock) return;
        if (state.Wait)
        {
            state.Input = OnOneClick = false;       // taps during a pause of the story don't count
            return;
        }
        if (state.Pause) return;
        if (state.SkipInput)
        {
            skipsLine = false;
            if (!OnOneClick) return;
            OnOneClick = state.SkipInput = false;
            CoreDebug.Log("[DirarorevManager] input TAPPED!!");
            return;
        }
        if (!state.Input) return;
        skipsLine = false;
        if (!OnOneClick && !tapsByItself) return;
        if (TypedTexts.Exists(text => !text.IsCompleteDisplayText || text.IsSkiping)) return;
        if (tapsByItself && (IsRewardPlaying || AudioManager.I.IsAnyVoicePlaying())) return;
        if (Machine.IsSkippingFrame)
        {
            Machine.IsSkippingFrame = false;
            return;
        }
        SetInput(false);
        CoreDebug.CountUpTapping();
    }

    protected override void OnLateFrame() => WaitLock();

    /// Counts the remaining frames of a lock.
    public void WaitLock()
    {
        if (lockedFrames > 0) lockedFrames--;
        else if (vmState != null) vmState.Lock = false;
    }

    /// Ends the drama: runs the callback, then opens the next screen.
    public void InternalProcessEnd()
    {
        if (ended) return;
        ended = true;
        vmState = null;
        CoreDebug.Log("[DirarorevManager] drama end.");
        CoreDebug.ShowStatistics();
        HideDownloadScreen();
        MainScene?.HideControls();
        var finished = onEnd;
        onEnd = null;
        try { finished?.Invoke(); }
        catch (Exception e) { World.Report(e, Object); }
        if (Record?.NextSceneIntent is { } next) SceneManager.I.ChangeScene(next);
        else SceneManager.I.ChangePrevious();
    }
}
