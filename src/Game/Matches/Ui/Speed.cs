namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;

/// How fast the match is shown and whether it stands still, with the buttons for both.
public sealed class Speed : Component
{
    const float SlowValue = 0.7f, PendingShare = 0.9f, GlowTime = 8, PassingTime = 1.5f, PlayPressTime = 1, StopPressTime = 0.5f;

    static readonly float[] Steps = [0.3f, 0.6f, 0.85f, 1], QuietSteps = [0.42f, 0.77f, 0.85f, 1], ScenePaces = [1, 1, 1.25f, 1.6f];
    static readonly PerWorld<Flags> State = new(() => new());

    [Layout] readonly Button speed = null!, play = null!, stop = null!, skip = null!;
    [Layout] readonly SceneObject[] speedMultiply = null!; // one for each step
    [Layout] readonly Marks steps = null!;
    [Layout] readonly ToggleButton focusToggle = null!;
    [Layout] readonly SceneObject restoreGameMessage = null!, firstSteps = null!, wayToEnd = null!, called = null!, word = null!, nextWord = null!;

    int? lowest;
    bool hasSkipped, isExplained;

    // The button passes the fastest step on the way back to the slowest. Whole innings would be gone by then.
    IDisposable? passing;

    public static int MaxIndex => Steps.Length - 1;
    public static float SliderMinValue => Steps[0];
    public static float SliderMaxValue => Steps[^1];

    /// The match stands still and waits for the player.
    public static bool IsStop => State.Value is { Stopped: true } or { Holds: > 0 };

    /// It goes on to the next at-bat and stops there.
    public static bool IsSkip => State.Value is { Pending: true, Holds: 0 };

    /// The player has asked for that stop, so it needn't wait until this batter is through.
    public static bool IsCalled => IsSkip && State.Value.Called;

    /// The next play is shown slowly, since the player has just given an order for it.
    public static bool IsSlow => State.Value.Slow;

    /// It runs to its end without scenes, stops and duels, since the player has seen enough.
    public static bool IsRushing => State.Value.Rushing;

    /// The player wants to be through soon.
    public static bool IsFastest => !IsSlow && Context.Displays.Speed is { passing: null } speed && speed.SpeedIndex == MaxIndex;

    /// How fast scenes between the plays are, for who watches the plays fast.
    public static float ScenePace => IsSlow ? 1 : ScenePaces[Context.Displays.Speed?.SpeedIndex ?? 0];

    public int SpeedIndex { get; private set; } = MaxIndex;
    public int LowestIndex => lowest ?? SpeedIndex;

    /// Whether speed and play take presses.
    public bool IsInteractable { get; set; } = true;

    /// Nobody sees the field, so it takes no time.
    public bool IsFieldHidden { get; set; }

    /// Little hangs on this at-bat, so it needn't take long.
    public bool IsQuiet { get; set; }

    /// From 0 to 1, where waits take no time.
    public float SliderValue => IsRushing || IsFieldHidden ? 1 : IsSlow ? Math.Min(SlowValue, Steps[SpeedIndex])
        : (IsQuiet ? QuietSteps : Steps)[passing == null ? SpeedIndex : SpeedIndex - 1] * (IsSkip ? PendingShare : 1);

    public SceneObject TutorialSpeedButton => speed.Object;
    public SceneObject TutorialFocusToggle => focusToggle.Object;

    static bool IsRestoring => Context.GameData?.LogicCore.RestoreGame == true;

    protected override void OnCreated()
    {
        Context.Displays.Speed = this;
        speed.OnClick(ToggleSpeed);
        play.OnClick(() =>
        {
            // Who was still pressing the button in whose place it has come wants to stay.
            if (World.RealTime > State.Value.StoppedAt + StopPressTime) Play();
        });
        stop.OnClick(AskNext);
        skip.OnClick(() =>
        {
            if (IsRushing) return; // also when the long press ends
            hasSkipped = true;
            Skip();
        });
        skip.OnLongPress(Rush);
        MatchFocusSetting.Init();
        focusToggle.Set(on =>
        {
            MatchFocusSetting.FocusEnable = on;
            (on ? focusToggle.CheckButtonOn : focusToggle.CheckButtonOff).Get<Hint>()!.Show();      // what the other eye means
        });
        bool taught = TutorialData.GetTutorialFinished();
        focusToggle.SetState(!taught || MatchFocusSetting.FocusEnable);
        focusToggle.SetInteractable(taught);
        skip.Interactable = taught;
        Watch(() => IsInteractable && (taught || Sequence.MatchTutorial.KnowsSpeed), free => speed.Interactable = free);
        Watch(() => IsInteractable && taught, free => play.Interactable = free);
        // Also during a scene. The match stops after it.
        Watch(() => taught && !IsRestoring, free => stop.Interactable = free);
        Watch(() => State.Value.Stopped && taught, explains =>
        {
            // Once more for who has tried to skip.
            firstSteps.Active = explains && (!Preference.HasWatched || hasSkipped && !isExplained);
            isExplained |= explains && hasSkipped;
        });
        Watch(() => IsSkip, pending => stop.Pending = called.Active = pending);
        Watch(() => IsSkip && Context.Sequence?.IsAtBatDecided == true, isForNext => (word.Active, nextWord.Active) = (taught && !isForNext, isForNext));
        bool wasRestoring = false;
        Watch(() => IsRestoring, restoring =>
        {
            if (wasRestoring && !restoring) StopDelay();
            restoreGameMessage.Active = wasRestoring = restoring;
        });
        Set(Preference.LoadSpeedValue);
    }

    /// Scenes lie over the button, and a press skips them. It counts for both.
    protected override void OnFrame()
    {
        if (World.Pointer.Down && !IsInteractable && !IsSkip && stop is { Interactable: true, Object.ActiveInTree: true }
            && stop.Rect.ShareAt(World.Pointer.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }) AskNext();
    }

    protected override void OnDestroyed() => State.Value = new();

    void AskNext()
    {
        // After an order the match goes on by itself. Who was about to press play has then hit this button in its place.
        if (World.RealTime <= State.Value.WentOn + PlayPressTime) return;
        StopDelay();
        State.Value.Called = true;
    }

    /// The button that leads there on a long press glows for a while.
    public void ShowWayToEnd()
    {
        wayToEnd.Active = true;
        After(GlowTime, () => wayToEnd.Active = false);
    }

    /// Anything but a step means the fastest.
    public void Set(int multiply) => ApplyToggleIndex(multiply >= 0 && multiply < MaxIndex ? multiply : MaxIndex);

    /// The fastest step begins when the button is let be.
    public void ToggleSpeed()
    {
        ApplyToggleIndex((SpeedIndex + 1) % Steps.Length);
        if (SpeedIndex == MaxIndex) passing = After(PassingTime, () => passing = null);
    }

    void ApplyToggleIndex(int index)
    {
        passing?.Dispose();
        passing = null;
        SpeedIndex = index;
        steps.Value = index + 1;
        for (int i = 0; i < speedMultiply.Length; i++) speedMultiply[i].Active = i == index;
        lowest = TutorialData.GetTutorialFinished() && lowest < index ? lowest : index;
    }

    /// A stop that is pending stays so, unless nobody is there to go on.
    /// <param name="slow">Until it is played on the next time.</param>
    public static void Play(bool slow = false)
    {
        State.Value.Pending &= !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch;
        (State.Value.Slow, State.Value.Stopped) = (slow, false);
        if (slow) State.Value.WentOn = World.Current.RealTime;
        NeoMatchGadgetController.Play();
    }

    public static void Stop()
    {
        (State.Value.Stopped, State.Value.Pending, State.Value.StoppedAt) = (true, false, World.Current.RealTime);
        NeoMatchGadgetController.Stop();
    }

    /// At the next at-bat.
    public static void StopDelay() => (State.Value.Pending, State.Value.Rushing, State.Value.Called) = (true, false, false);

    public static void DropPendingStop() => State.Value.Pending = false;

    /// One at-bat, then the match stops again.
    public static void Skip()
    {
        (State.Value.Slow, State.Value.Pending, State.Value.Stopped, State.Value.Called) = (false, true, false, false);
        NeoMatchGadgetController.Play();
    }

    public static void Rush()
    {
        (State.Value.Slow, State.Value.Pending, State.Value.Stopped, State.Value.Rushing) = (false, false, false, true);
        NeoMatchGadgetController.Play();
    }

    /// The same for a "using", so that no match stands still for steps that have failed.
    public static IDisposable Hold() => new Holding();

    sealed class Flags
    {
        public bool Stopped, Pending, Called, Slow, Rushing;
        public int Holds;
        public double WentOn = double.NegativeInfinity, StoppedAt = double.NegativeInfinity;
    }

    sealed class Holding : IDisposable
    {
        Flags? held = State.Value;

        public Holding() => held!.Holds++;

        public void Dispose()
        {
            held?.Holds = Math.Max(0, held.Holds - 1);
            held = null;
        }
    }
}
