namespace Quorvin.Match.Game.Sequence;

using Quorvin.GUI;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene;
using Quorvin.Tutorial;

/// Plays one match and shows it. Only the scripts may end it: whatever fails while showing is logged and left out.
public sealed partial class Sequence : Component
{
    const float TimeUnit = 100; // a second at a speed of 0
    const int TopTier = 3, StepsOfAtBat = 2, HurriedUnit = 20;

    static readonly PerWorld<Sequence?> Shown = new(() => null);

    [Layout] readonly SceneObject cutinParent = null!;
    [Layout] readonly FadeSprite? fadeSprite;
    [Layout] readonly AtBatDramaController atBatDrama = null!;

    Scorekeeper scoreboard = null!;
    Cutin cutIn = null!;
    Gameset gameSet = null!;

    public Sequence() => (Data, advice, pitches) = (new(this), new(this), new(this));

    /// None unless a match is shown.
    public static Sequence? Instance => Shown.Value;

    public Data Data { get; }
    public FigureDirector Figures { get; private set; } = null!;
    public SceneObject CutInParent => cutinParent;

    /// The player plays this at-bat herself.
    public bool DramaViewEnable { get; private set; }

    /// The pitcher throws to first instead of the plate.
    public bool OperatePickOffThrow { get; set; }

    public int InningIndex { get; private set; }
    public int HalfIndex { get; private set; }
    public int AtBatIndex { get; private set; }
    public int HalfInningIndex => InningIndex * 2 + HalfIndex;

    /// What the match waits for. Whatever moves on the field follows its share, and so stops and hurries with it.
    public Interval? Moment { get; private set; }

    /// Counts them.
    public int Moments { get; private set; }

    public static LogicCore LogicCore => Context.LogicCore;

    /// Without any speed control nothing takes time.
    public static float SliderValue => Context.Displays.Speed?.SliderValue ?? 1;
    public static int SpeedXTimeUnit => Math.Clamp((int)((1 - SliderValue) * TimeUnit), 0, (int)TimeUnit);

    /// Plays follow so fast that a sentence about one would outlast it.
    public static bool IsHurried => SpeedXTimeUnit < HurriedUnit;

    public static bool IsStop => Speed.IsStop;
    public static bool IsSkip => Speed.IsSkip;
    public static bool IsTutorial => !TutorialData.GetTutorialFinished();
    public static bool IsTutorialPartA => IsTutorial && TutorialData.IsTutorialProgress(TutorialProgress.MatchPartAStart);

    static Simulator Simulator => LogicCore.Simulator!;

    /// The first lesson ends with the captain at bat and two outs in the last half.
    bool IsTutorialTransition => IsTutorialPartA && InningIndex >= MatchCommon.InningMax - 1 && HalfIndex > 0
        && Context.AtBat is { BeforeGameSituation.outCount: > 1, Batter.PlayerCharacter.CharacterProfileId: 1 };

    protected override void OnCreated()
    {
        Shown.Value = this;
        scoreboard = Get<Scorekeeper>()!;
        (cutIn, gameSet, Figures) = (Get<Cutin>()!, Get<Gameset>()!, Get<FigureDirector>()!);
    }

    protected override void OnDestroyed()
    {
        if (Shown.Value == this) Shown.Value = null;
    }

    /// The batter squares round.
    public bool IsBunt() => Data.CurrentTacticDic.Values.Any(tactic => tactic.MasterTactic?.groupId == TacticGroup.Bunt)
        && Data.CurrentTide[0].CurrentTier() <= TopTier;

    /// A match that was broken off repeats its steps with nothing to see, until the last at-bat that the player may not have seen whole.
    static bool IsRepeating => LogicCore.StepsToRepeat > StepsOfAtBat;

    /// Nothing of the half that is being played is shown.
    public bool IsPassing { get; private set; }

    bool IsSilent => IsPassing || LogicCore.RestoreGame;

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
        if (!IsPassing && !IsRepeating) Show(figures);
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
