namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;

/// The speed of the match, with the buttons for speed and stops.
public sealed partial class Speed : Component
{
    const string CallKey = "OwnCallKnown";

    const float SlowValue = 0.7f, PendingShare = 0.9f;

    /// From this step on, halves without events are only summed up. At slower steps, such plays are shown one step faster.
    const int Passing = 2;

    /// In seconds. A press this soon after a stop was meant for something else.
    public const float StopPressTime = 0.8f;

    // The first values are slow enough to read everything.
    static readonly float[] Steps = [0.3f, 0.6f, 0.85f, 1], QuietSteps = [0.52f, 0.79f, 0.89f, 1], FirstSteps = [0.3f, 0.45f, 0.85f, 1],
        ScenePaces = [1, 1, 1.25f, 1.6f], ReadingTimes = [1.45f, 0.5f];

    [Layout] readonly Button speed = null!, stop = null!, skip = null!;
    [Layout] readonly SceneObject[] speedMultiply = null!; // one for each step
    [Layout] readonly SceneObject restoreGameMessage = null!;

    int? lowest;

    // The time of a press that began while a scene covered the buttons.
    double? speedHeldSince;

    // The long press has had its effect, but the button is still held. Its end also counts as a click, which has to be ignored.
    bool isPressSpent;

    public static int MaxIndex => Steps.Length - 1;
    public static float SliderMinValue => Steps[0];

    /// The player wants to finish the match quickly.
    public static bool IsFastest => !IsSlow && Context.Displays.Speed is { } speed && speed.SpeedIndex == MaxIndex;

    /// The speed of scenes between plays for players who watch the plays fast.
    public static float ScenePace => IsSlow ? 1 : ScenePaces[Context.Displays.Speed?.SeenIndex ?? 0];

    public int SpeedIndex { get; private set; } = MaxIndex;

    /// The player is still getting to know the match. The first half of her first match uses the slowest step until she changes
    /// it. All other matches use her last speed.
    public bool IsBeginning { get; set; }

    public bool IsHeldBack => IsBeginning && SpeedIndex is > 0 and var step && step < MaxIndex;

    int Pace => IsHeldBack ? 0 : SpeedIndex;

    public int LowestIndex => lowest ?? SpeedIndex;

    /// Whether the speed buttons react to presses.
    public bool IsInteractable { get; set; } = true;

    /// The field isn't visible, so plays take no time.
    public bool IsFieldHidden { get; set; }

    /// This at-bat is unimportant and may be short. In the first match, this only leaves out pitches.
    public bool IsQuiet { get; set; }

    /// Several outs in a row with nobody on base, or a large lead. The next at-bat isn't shown in full; a summary follows at the
    /// end of the half.
    public bool PassesBy { get; set; }

    /// Shows this at-bat at its normal length.
    public void TakeTime() => (IsQuiet, PassesBy) = (false, false);

    /// This at-bat is shortened. In fast play, at-bats are short enough anyway.
    public static bool Shortens => Context.Displays.Speed is { IsQuiet: true } && !Sequence.Sequence.IsHurried;

    /// At the slower steps, the player wants to know who is at bat even if the at-bat is short. This is the time before the first
    /// pitch, in seconds.
    public static float TimeToRead => !IsRushing && !IsSkip
        && Context.Displays.Speed is { IsQuiet: true, IsFieldHidden: false, Pace: var pace } && pace < ReadingTimes.Length ? ReadingTimes[pace] : 0;

    /// There is no order for this batter. If the player stops the match, it waits for a batter with one.
    public bool IsWithoutCards { get; set; }

    /// A speed limit for this at-bat only. The player's choice still applies to the others.
    public float Highest { get; set; } = 1;

    /// This at-bat is important, and therefore slower than the player's choice.
    public static bool Lingers => !IsRushing && Context.Displays.Speed is { IsFieldHidden: false } speed && speed.Highest < Steps[speed.Pace];

    /// The step at which the match is shown now.
    int SeenIndex => Math.Min(Pace, Array.FindLastIndex(Steps, step => step <= Highest));

    /// From 0 to 1. At 1, waits take no time.
    public float SliderValue
    {
        get
        {
            if (IsRushing || IsFieldHidden) return 1;
            if (IsSlow) return Math.Min(SlowValue, Steps[SpeedIndex]);
            var steps = Sequence.MatchTutorial.IsOpening ? FirstSteps : IsQuiet && !Sequence.Sequence.IsTutorial ? QuietSteps : Steps;
            float chosen = steps[!PassesBy || Pace >= Passing ? Pace : IsSeeking ? Passing : Pace + 1];
            return Math.Min(Highest, IsSkip ? chosen * PendingShare : chosen);
        }
    }

    public SceneObject[] TutorialButtons => [speed.Object, skip.Object];

    public SceneObject CallButton => stop.Object;

    /// The player has used the button to stop the match, now or in an earlier match.
    public static bool KnowsCall
    {
        get => Preferences.HasKey(CallKey);
        set => Preferences.SetFlag(CallKey, value);
    }

    static bool IsRestoring => Context.GameData?.LogicCore.RestoreGame == true;

    protected override void OnCreated()
    {
        Context.Displays.Speed = this;
        IsBeginning = Sequence.Sequence.IsTutorial;
        speed.OnClick(() =>
        {
            speedHeldSince = null;      // the scene ended before the press did
            if (!isPressSpent) ChooseNext();
        });
        speed.OnLongPress(() => Spend(() => Choose(() => Set(MaxIndex))));
        stop.OnClick(CallByHand);
        skip.OnClick(() =>
        {
            if (!isPressSpent) SkipByHand();
        });
        skip.OnLongPress(() => Spend(SkipByHand));
        MatchFocusSetting.Init();
        // The first match stops by itself when there is an order to give.
        stop.Object.Active = !Sequence.Sequence.IsTutorial;
        Watch(() => Sequence.MatchTutorial.KnowsSpeed, free => skip.Object.Active = speed.Object.Active = free);
        Watch(() => IsRestoring ? "MatchFieldRestoring" : null, reason => stop.OpenUnless(reason));
        Watch(() => IsWithoutCards && !IsSkip, isIdle =>
            (stop.Get<ButtonFace>()!.Kind, stop.Get<Hint>()!.WordsKey) = isIdle ? ("disabled", "MatchTacticsNone") : ("secondary", "MatchBenchStop"));
        Watch(() => IsSkip || IsAsking, isHers => stop.Pending = isHers);
        var skipWord = skip.Object.Find("word")!.Get<Text>()!;
        Watch(() => IsAsking, isAsked => (skip.Get<Hint>()!.WordsKey, skipWord.Key) =
            isAsked ? ("MatchBenchSkipCards", "MatchBenchSkipCardsWord") : ("MatchBenchSkip", "MatchBenchSkipWord"));
        Watch(() => Pace, shown =>
        {
            for (int i = 0; i < speedMultiply.Length; i++) speedMultiply[i].Active = i == shown;
        });
        bool wasRestoring = false;
        Watch(() => IsRestoring, restoring =>
        {
            if (wasRestoring && !restoring) StopDelay();
            restoreGameMessage.Active = wasRestoring = restoring;
        });
        Set(Preference.LoadSpeedValue);
    }

    /// Scenes cover the buttons, and a press on them skips the scene. It also counts for the button below.
    protected override void OnFrame()
    {
        HearSpeed();
        isPressSpent &= World.Pointer.Down;
        if (!IsSkip && HearsThroughScene(stop)) CallByHand();
        if (HearsThroughScene(skip)) Spend(Skip);
    }

    public static void CallByHand()
    {
        KnowsCall = true;
        Call();
    }

    /// While cards are shown, this only leaves the current batter to the team. Otherwise a player who was about to choose would
    /// miss half an inning.
    static void SkipByHand()
    {
        if (IsAsking) NeoMatchGadgetController.Get<TacticsDisplay>().ForEach(orders => orders.LetPlay());
        else Skip();
    }

    void HearSpeed()
    {
        if (!IsInteractable && IsPressedThrough(speed)) speedHeldSince ??= World.RealTime;
        if (speedHeldSince == null) return;
        if (!World.Pointer.Down)
        {
            if (!isPressSpent) ChooseNext();
            speedHeldSince = null;
        }
        else if (speedHeldSince + ButtonExtensions.LongestTap < World.RealTime) Spend(() => Choose(() => Set(MaxIndex)));
    }

    void ChooseNext() => Choose(ToggleSpeed);

    /// Stored at once, because a resumed match uses the last speed.
    static void Choose(Action step)
    {
        step();
        Preference.SaveSpeed();
    }

    void Spend(Action longPress)
    {
        if (isPressSpent) return;
        isPressSpent = true;
        longPress();
    }

    public bool HearsThroughScene(Button button) => !IsInteractable && IsPressedThrough(button);

    bool IsPressedThrough(Button button) => World.Pointer.Down && button is { Interactable: true, Object.ActiveInTree: true }
        && button.Rect.ShareAt(World.Pointer.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    protected override void OnDestroyed() => State.Value = new();

    /// Any other value means the fastest step.
    public void Set(int multiply) => ApplyToggleIndex(multiply >= 0 && multiply < MaxIndex ? multiply : MaxIndex);

    /// The fastest step needs a long press, because a single press too many would skip whole innings. A press at the step before
    /// it doesn't go back to the slowest one, which only follows the fastest.
    public void ToggleSpeed()
    {
        int seen = Pace;
        IsBeginning = false;
        ApplyToggleIndex(seen == MaxIndex ? 0 : seen < MaxIndex - 1 ? seen + 1 : Preference.Usual);
    }

    void ApplyToggleIndex(int index)
    {
        SpeedIndex = index;
        lowest = TutorialData.GetTutorialFinished() && lowest < index ? lowest : index;
    }
}
