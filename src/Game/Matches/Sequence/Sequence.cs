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

/// Plays one match and shows it. Only the scripts may end it: errors in the displays are logged, and the match goes on without
/// them.
public sealed partial class Sequence : Component
{
    const float TimeUnit = 100; // one second at a speed of 0
    const int TopTier = 3, StepsOfAtBat = 2, HurriedUnit = 20;

    static readonly PerWorld<Sequence?> Shown = new(() => null);

    [Layout] readonly SceneObject cutinParent = null!, nearby = null!;
    [Layout] readonly AtBatDramaController atBatDrama = null!;

    readonly Advice advice;
    readonly RushWatch rush = new();
    readonly OrderStops stops;
    readonly EarlierPitches pitches;

    Cutin cutIn = null!;
    Gameset gameSet = null!;
    int locks;

    public Sequence()
    {
        (Data, advice, pitches) = (new(this), new(this), new(this));
        var pace = new StopPace();
        stops = new(this, advice, pace, rush);
    }

    /// Null unless a match is shown.
    public static Sequence? Instance => Shown.Value;

    public Data Data { get; }
    public FigureDirector Figures { get; private set; } = null!;
    public Scorekeeper Scorekeeper { get; private set; } = null!;
    public Dugout Dugout { get; private set; } = null!;
    internal Interludes Interludes { get; private set; } = null!;
    public SceneObject CutInParent => cutinParent;

    /// The parent for close views, which leave the score visible.
    public SceneObject Nearby => nearby;

    /// This at-bat is a duel.
    public bool DramaViewEnable { get; private set; }

    /// The pitcher throws to first base instead of the plate.
    public bool OperatePickOffThrow { get; set; }

    /// It is too late for orders for this at-bat; new ones are for the next batter.
    public bool IsAtBatDecided { get; private set; }

    /// The remaining energy when the current at-bat was decided. The current value would give away the result, because an unused
    /// order returns its energy.
    public int EnergyAtPlay { get; private set; }

    public int InningIndex { get; private set; }
    public int HalfIndex { get; private set; }
    public int AtBatIndex { get; private set; }
    public int HalfInningIndex => InningIndex * 2 + HalfIndex;

    /// The current wait of the match. Everything that moves on the field follows its progress, and so stops and speeds up with
    /// it.
    public Interval? Moment { get; private set; }

    /// The number of waits so far.
    public int Moments { get; private set; }

    internal CloseUps CloseUps { get; } = new();
    internal WalkUps WalkUps { get; } = new();
    internal Reactions Reactions { get; } = new();

    public static LogicCore LogicCore => Context.LogicCore;

    /// Without a speed control, plays take no time.
    public static float SliderValue => Context.Displays.Speed?.SliderValue ?? 1;
    public static int SpeedXTimeUnit => Math.Clamp((int)((1 - SliderValue) * TimeUnit), 0, (int)TimeUnit);

    /// Plays are too fast for a sentence about each.
    public static bool IsHurried => SpeedXTimeUnit < HurriedUnit;

    public static bool IsStop => Speed.IsStop;
    public static bool IsSkip => Speed.IsSkip;

    /// The very first match, which is explained.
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

    /// The batter shows a bunt.
    public bool IsBunt() => HasOrdered(TacticGroup.Bunt)
        && Data.CurrentTide[0].CurrentTier() <= TopTier;

    /// The player has given such an order for this pitch.
    internal bool HasOrdered(int group) => Data.CurrentTacticDic.Values.Any(order => order.MasterTactic?.groupId == group);

    /// Only a runner has moved, so the batter's turn goes on.
    public static bool BatterStays(IUsableAtBat atBat) => atBat.IsStealBase() || atBat.IsCaughtLeaning();

    public bool IsBigMoment(GameSituation now) => new MatchMoment(now, HalfInningIndex).IsBig;

    public bool WasBigMoment(IUsableAtBat atBat) => IsBigMoment(atBat.BeforeGameSituation!);

    /// True while a resumed match repeats its steps without showing them. The last at-bat that the player may have missed is
    /// shown again.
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

    /// For everything on the field.
    internal void Move(Action figures)
    {
        if (!IsRepeating) Show(figures);
    }

    /// Shows something alongside the scripts and waits for it. If it fails, the match goes on.
    internal IWait Proceed(IEnumerator steps) => Run(steps);

    /// No scenes are shown while the player skips to the end.
    internal Libretto? Ask(Func<Libretto?> rule) => Speed.IsRushing ? null : Ask<Libretto>(rule);

    /// Returns null if the rule fails.
    internal T? Ask<T>(Func<T?> rule) where T : class
    {
        T? answer = null;
        Show(() => answer = rule());
        return answer;
    }

    /// During a scene the speed is fixed and the field is silent.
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

    /// A wait that depends on the player's speed. If the speed changes, the wait changes at once.
    public sealed class Interval(int intervalXTimeUnit) : IWait
    {
        float second;
        long lastLook = World.Current.Frame;
        bool isOver; // stays true even if the match gets slower afterwards

        public float Threshold => intervalXTimeUnit / TimeUnit * SpeedXTimeUnit / TimeUnit;

        /// From 0 to 1.
        public float Share => !isOver && Threshold > 0 ? Math.Min(1, second / Threshold) : 1;

        /// Skips to this point, if it hasn't been reached yet.
        public void PassTo(float share) => second = Math.Max(second, share * Threshold);

        /// A wait without length also lasts as long as the match is stopped. That is how the match waits for the player.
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
