namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using R3;
using GameSituation = Quorvin.Match.Data.GameSituation;

/// Plays one match and shows it. Only the scripts may end it: whatever fails while showing is logged and left out.
public sealed partial class Sequence : Component
{
    const float TimeUnit = 100; // a second at a speed of 0
    const int TopTier = 3, StepsOfAtBat = 2, HurriedUnit = 20;

    static readonly PerWorld<Sequence?> Shown = new(() => null);

    [Layout] readonly SceneObject cutinParent = null!, nearby = null!;
    [Layout] readonly AtBatDramaController atBatDrama = null!;

    readonly Advice advice;
    readonly RushWatch rush;
    readonly OrderStops stops;
    readonly EarlierPitches pitches;

    Cutin cutIn = null!;
    Gameset gameSet = null!;
    int locks;

    public Sequence()
    {
        (Data, advice, pitches) = (new(this), new(this), new(this));
        var pace = new StopPace();
        rush = new(this, pace);
        stops = new(this, advice, pace, rush);
    }

    /// None unless a match is shown.
    public static Sequence? Instance => Shown.Value;

    public Data Data { get; }
    public FigureDirector Figures { get; private set; } = null!;
    public Scorekeeper Scorekeeper { get; private set; } = null!;
    public Dugout Dugout { get; private set; } = null!;
    internal Interludes Interludes { get; private set; } = null!;
    public SceneObject CutInParent => cutinParent;

    /// What is seen there leaves the score in sight.
    public SceneObject Nearby => nearby;

    /// The player plays this at-bat herself.
    public bool DramaViewEnable { get; private set; }

    /// The pitcher throws to first instead of the plate.
    public bool OperatePickOffThrow { get; set; }

    /// Too late for orders: they are for the next batter.
    public bool IsAtBatDecided { get; private set; }

    /// What was left for orders when the running at-bat was decided. What an unused one gives back would tell how it ends.
    public int EnergyAtPlay { get; private set; }

    public int InningIndex { get; private set; }
    public int HalfIndex { get; private set; }
    public int AtBatIndex { get; private set; }
    public int HalfInningIndex => InningIndex * 2 + HalfIndex;

    /// What the match waits for. Whatever moves on the field follows its share, and so stops and hurries with it.
    public Interval? Moment { get; private set; }

    /// Counts them.
    public int Moments { get; private set; }

    internal CloseUps CloseUps { get; } = new();
    internal WalkUps WalkUps { get; } = new();
    internal Reactions Reactions { get; } = new();

    public static LogicCore LogicCore => Context.LogicCore;

    /// Without any speed control nothing takes time.
    public static float SliderValue => Context.Displays.Speed?.SliderValue ?? 1;
    public static int SpeedXTimeUnit => Math.Clamp((int)((1 - SliderValue) * TimeUnit), 0, (int)TimeUnit);

    /// Plays follow so fast that a sentence about one would outlast it.
    public static bool IsHurried => SpeedXTimeUnit < HurriedUnit;

    public static bool IsStop => Speed.IsStop;
    public static bool IsSkip => Speed.IsSkip;

    /// The first match of all, which is explained.
    public static bool IsTutorial => !TutorialData.GetTutorialFinished();

    static Simulator Simulator => LogicCore.Simulator!;

    /// The first lesson ends with the captain at bat and two outs in the last half.
    bool IsTutorialTransition => IsTutorial && InningIndex >= MatchCommon.InningMax - 1 && HalfIndex > 0
        && Context.AtBat is { BeforeGameSituation.outCount: > 1, Batter.PlayerCharacter.CharacterProfileId: 1 };

    protected override void OnCreated()
    {
        Shown.Value = this;
        (cutIn, gameSet) = (Get<Cutin>()!, Get<Gameset>()!);
        (Figures, Scorekeeper, Dugout) = (Get<FigureDirector>()!, Get<Scorekeeper>()!, Get<Dugout>()!);
        Interludes = new(this, cutIn, atBatDrama);
    }

    protected override void OnDestroyed()
    {
        if (Shown.Value == this) Shown.Value = null;
    }

    /// The batter squares round.
    public bool IsBunt() => HasOrdered(TacticGroup.Bunt)
        && Data.CurrentTide[0].CurrentTier() <= TopTier;

    /// The skipper has, for this pitch.
    internal bool HasOrdered(int group) => Data.CurrentTacticDic.Values.Any(order => order.MasterTactic?.groupId == group);

    /// Only a runner has moved.
    public static bool BatterStays(IUsableAtBat atBat) => atBat.IsStealBase() || atBat.IsCaughtLeaning();

    /// Much hangs on this at-bat.
    public bool IsBigMoment(GameSituation now) => new MatchMoment(now, HalfInningIndex).IsBig;

    public bool WasBigMoment(IUsableAtBat atBat) => IsBigMoment(atBat.BeforeGameSituation!);

    /// A match that was broken off repeats its steps with nothing to see, until the last at-bat that the player may not have seen whole.
    internal static bool IsRepeating => LogicCore.StepsToRepeat > StepsOfAtBat;

    static bool IsSilent => LogicCore.RestoreGame;

    internal Interval Pause(int units)
    {
        Moments++;
        return Moment = new(units);
    }

    internal void Show(Action display)
    {
        try { display(); }
        catch (Exception e) { World.Report(e, Object); }
    }

    /// For what stands on the field.
    internal void Move(Action figures)
    {
        if (!IsRepeating) Show(figures);
    }

    /// Plays something beside the scripts and waits for it. When it fails, the match goes on.
    internal IWait Proceed(IEnumerator steps) => Run(steps);

    /// Whoever rushes to the end sees no scenes.
    internal Libretto? Ask(Func<Libretto?> rule) => Speed.IsRushing ? null : Ask<Libretto>(rule);

    /// A rule that fails finds nothing.
    internal T? Ask<T>(Func<T?> rule) where T : class
    {
        T? answer = null;
        Show(() => answer = rule());
        return answer;
    }

    /// While a scene is on, the speed stays as it is and the field is silent.
    internal IDisposable Lock()
    {
        locks++;
        SetUiInteractable();
        return Disposable.Create(() =>
        {
            locks--;
            SetUiInteractable();
        });
    }

    void SetUiInteractable()
    {
        Context.Displays.Speed?.IsInteractable = locks == 0;
        Context.Displays.Figures?.IsPlaySe = locks == 0;
    }

    /// A wait that the player's speed shortens. It follows every change of the speed at once.
    public sealed class Interval(int intervalXTimeUnit) : IWait
    {
        float second;
        long lastLook = World.Current.Frame;
        bool isOver; // also when the match is slower from then on

        public float Threshold => intervalXTimeUnit / TimeUnit * SpeedXTimeUnit / TimeUnit;

        /// From 0 to 1.
        public float Share => !isOver && Threshold > 0 ? Math.Min(1, second / Threshold) : 1;

        /// Goes on from there, if it isn't further.
        public void PassTo(float share) => second = Math.Max(second, share * Threshold);

        /// One without any length still holds while the match stands still: that is how it waits for the player.
        public bool Done
        {
            get
            {
                if (IsStop) return false;
                if (lastLook != World.Current.Frame) second += World.Current.Delta;
                lastLook = World.Current.Frame;
                return isOver = second >= Threshold;
            }
        }
    }
}
