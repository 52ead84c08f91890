namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;

/// How fast the match is shown, with the buttons for that and for its stops.
public sealed partial class Speed : Component
{
    const string CallKey = "OwnCallKnown";

    const float SlowValue = 0.7f, PendingShare = 0.9f;

    /// The step at which plays are told by how their half went. Who watches more slowly sees them one step faster.
    const int Passing = 2;

    /// In which a press was meant for what was there before.
    public const float StopPressTime = 0.8f;

    // The first minutes leave time to read everything.
    static readonly float[] Steps = [0.3f, 0.6f, 0.85f, 1], QuietSteps = [0.52f, 0.79f, 0.89f, 1], FirstSteps = [0.3f, 0.45f, 0.85f, 1],
        ScenePaces = [1, 1, 1.25f, 1.6f], ReadingTimes = [1.45f, 0.5f];

    [Layout] readonly Button speed = null!, stop = null!, skip = null!;
    [Layout] readonly SceneObject[] speedMultiply = null!; // one for each step
    [Layout] readonly SceneObject restoreGameMessage = null!;

    int? lowest;

    /// So many calls of her own. The first one was only a lesson.
    const int Practice = 3;

    // While a scene lay over it.
    double? speedHeldSince;

    // What a long press is for has been done. It goes on until the button is let be, and ends as a click, too.
    bool isPressSpent;

    public static int MaxIndex => Steps.Length - 1;
    public static float SliderMinValue => Steps[0];

    /// The player wants to be through soon.
    public static bool IsFastest => !IsSlow && Context.Displays.Speed is { } speed && speed.SpeedIndex == MaxIndex;

    /// How fast scenes between the plays are, for who watches the plays fast.
    public static float ScenePace => IsSlow ? 1 : ScenePaces[Context.Displays.Speed?.SeenIndex ?? 0];

    public int SpeedIndex { get; private set; } = MaxIndex;

    /// Nobody has found her place yet: until she says otherwise, the first half of her first match isn't shown faster than at the first
    /// step. All others go on as she has watched before.
    public bool IsBeginning { get; set; }

    public bool IsHeldBack => IsBeginning && SpeedIndex is > 0 and var step && step < MaxIndex;

    int Pace => IsHeldBack ? 0 : SpeedIndex;

    public int LowestIndex => lowest ?? SpeedIndex;

    /// Whether the speed takes presses.
    public bool IsInteractable { get; set; } = true;

    /// Nobody sees the field, so it takes no time.
    public bool IsFieldHidden { get; set; }

    /// Little hangs on this at-bat, so it needn't take long. In the first match that only leaves out pitches.
    public bool IsQuiet { get; set; }

    /// One out has been like the other, with nobody on base, or the lead is big. The next one needn't be watched like them: how the half
    /// went is told at its end.
    public bool PassesBy { get; set; }

    /// This at-bat is shown like one on which something hangs.
    public void TakeTime() => (IsQuiet, PassesBy) = (false, false);

    /// Such an at-bat is shown in short. In a hurry all are short enough for who tells of them.
    public static bool Shortens => Context.Displays.Speed is { IsQuiet: true } && !Sequence.Sequence.IsHurried;

    /// Who watches at one of the first steps wants to know who bats, also where the at-bat is short: so many seconds before the first pitch.
    public static float TimeToRead => !IsRushing && !IsSkip
        && Context.Displays.Speed is { IsQuiet: true, IsFieldHidden: false, Pace: var pace } && pace < ReadingTimes.Length ? ReadingTimes[pace] : 0;

    /// There is no card for this batter. A call then waits for one, instead of stopping the match only to let them play.
    public bool IsWithoutCards { get; set; }

    /// However fast the player watches, this at-bat isn't shown faster. Her choice holds for the others.
    public float Highest { get; set; } = 1;

    /// It is shown more slowly than she watches, since much hangs on it.
    public static bool Lingers => !IsRushing && Context.Displays.Speed is { IsFieldHidden: false } speed && speed.Highest < Steps[speed.Pace];

    /// The step at which the match is shown now.
    int SeenIndex => Math.Min(Pace, Array.FindLastIndex(Steps, step => step <= Highest));

    /// From 0 to 1, where waits take no time.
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

    /// She has pressed the button for her own call, now or in an earlier match.
    public static bool KnowsCall
    {
        get => Preferences.HasKey(CallKey);
        set => Preferences.SetFlag(CallKey, value);
    }

    /// Until then the button says what it is for each time it glows.
    public static bool IsUsedToCall => Preferences.GetInt(CallKey) >= Practice;

    static bool IsRestoring => Context.GameData?.LogicCore.RestoreGame == true;

    protected override void OnCreated()
    {
        Context.Displays.Speed = this;
        IsBeginning = Sequence.Sequence.IsTutorial;
        speed.OnClick(() =>
        {
            speedHeldSince = null;      // the scene was over before the press was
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
        // The first match stops by itself where there is something to order.
        stop.Object.Active = !Sequence.Sequence.IsTutorial;
        Watch(() => Sequence.MatchTutorial.KnowsSpeed, free => skip.Object.Active = speed.Object.Active = free);
        Watch(() => IsRestoring ? "MatchFieldRestoring" : null, reason => stop.OpenUnless(reason));
        Watch(() => IsWithoutCards && !IsSkip, isIdle =>
            (stop.Get<ButtonFace>()!.Kind, stop.Get<Hint>()!.WordsKey) = isIdle ? ("disabled", "MatchTacticsNone") : ("secondary", "MatchBenchStop"));
        Watch(() => IsSkip || IsAsking, isHers => stop.Pending = isHers);
        Watch(() => IsAsking, isAsked => skip.Get<Hint>()!.WordsKey = isAsked ? "MatchBenchSkipCards" : "MatchBenchSkip");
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

    /// Scenes lie over the buttons, and a press skips them. It counts for both.
    protected override void OnFrame()
    {
        HearSpeed();
        isPressSpent &= World.Pointer.Down;
        if (!IsSkip && HearsThroughScene(stop)) CallByHand();
        if (HearsThroughScene(skip)) Spend(Skip);
    }

    public static void CallByHand()
    {
        Preferences.SetInt(CallKey, Preferences.GetInt(CallKey) + 1);
        Call();
    }

    /// Where cards lie, that only leaves this batter to the players: whoever was about to decide isn't half an inning further.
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

    /// A match that is broken off goes on as she has last watched it.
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

    /// Anything but a step means the fastest.
    public void Set(int multiply) => ApplyToggleIndex(multiply >= 0 && multiply < MaxIndex ? multiply : MaxIndex);

    /// The fastest step needs a long press: whole innings would be gone by one press too many. Nobody presses at the one before it to see
    /// all in slow motion, which only follows the fastest.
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
