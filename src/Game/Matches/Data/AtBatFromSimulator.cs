using System.Globalization;
using Quorvin.Match.NeoLogic.LuaData;
using Position = Quorvin.Model.Position;

namespace Quorvin.Match.Data;

/// The current at-bat of the simulator. Costly values are cached until <see cref="ClearCache"/>, which must be called between two
/// steps.
public sealed class AtBatFromSimulator : IUsableAtBat
{
    static readonly PerWorld<AtBatFromSimulator?> Instance = new(() => null);

    GameSituation? afterGameSituation;
    Ballistic? ballistic;
    Batter? batter;
    Pitcher? pitcher;
    PlayerBase? catcher, baseStealRunner;

    /// Shared by all displays.
    public static IUsableAtBat I => Instance.Value ??= new();

    public static Simulator Simulator => Context.GameData!.LogicCore.Simulator!;

    public int InningNumber => Simulator.InningNumber();
    public bool TopFlag => Simulator.OnTop();
    public bool IsPlayerTurn => Simulator.IsPlayerTurn();
    public int SerialNumber { get; set; }
    public GameSituation? BeforeGameSituation { get; set; }
    public GameSituation AfterGameSituation => afterGameSituation ??= new(Simulator);
    public int Result => AtBat.result;
    public bool TidalHomerun => AtBat.tidalHomerun;
    public TideDump? TideAfterSkillTidal => AtBat.tideAfterSkillTidal;
    public TideDump? TideAfterSkillReset => AtBat.tideAfterSkillReset;
    public bool FirstBatOfInning { get; set; }
    public int BattingOrder { get; set; }
    public Position.Index? DefensePlayer => (Position.Index?)AtBat.fieldingPlayerPos;
    public ulong FielderId => AtBat.fieldingPlayerPos is { } place ? Simulator.DefenceTeam().order.PositionAt(place)?.id ?? 0 : 0;
    public BallPosition? BallPositionFromDefensePlayerWhenHit { get; set; }
    public IReadOnlyList<ulong>? ReturnedPlayers { get; set; }

    public Ballistic? Ballistic
    {
        get
        {
            if (ballistic != null || AtBat.ballistic is not { } ball) return ballistic;
            ballistic = new(ball);
            ballistic.SympathizingByResult(this);
            return ballistic;
        }
    }

    public Batter Batter => batter ??= new(AtBat.hitter, !IsPlayerTurn);
    public Pitcher Pitcher => pitcher ??= new(AtBat.pitcher, IsPlayerTurn);

    public PlayerBase? Catcher => catcher ??= Simulator.DefenceTeam().order.position.Catcher() is { } found ? new(found, IsPlayerTurn) : null;

    public PlayerBase? BaseStealRunner
    {
        get
        {
            if (baseStealRunner != null || !this.IsStealBase()) return baseStealRunner;
            ulong id = BeforeGameSituation!.baseSituation.firstMemberId;
            return baseStealRunner = Simulator.OffenceTeam().order.characters.Find(member => member.id == id) is { } runner ? new(runner, !IsPlayerTurn) : null;
        }
    }

    public Model.Master.BreakingBall? BreakingBallMaster => AtBat.usedBreakingBall is { } ball ? Master.BreakingBall.Get(ball.id) : null;

    public string BallTitle => BreakingBallMaster?.title ?? Localize.I.Get("MatchAnimationTypeOfPitchStraight");

    /// In km/h.
    public string BallSpeed => AtBat.usedBreakingBall is { } ball
        ? MathF.Round((float)AtBat.pitcher.BallSpeed * ball.modBallSpeed).ToString(CultureInfo.InvariantCulture)
        : "0";

    static AtBatInfo AtBat => Simulator.currentInning.atBatInfo;

    /// Call this before a match.
    public static void InitInstance() => Instance.Value = new();

    /// Call this after each step. Between two matches, keep nothing.
    public static void ClearCache(bool keepBefore)
    {
        if (Instance.Value is not { } current) return;
        (current.SerialNumber, current.FirstBatOfInning, current.BattingOrder) = (0, false, 0);
        (current.batter, current.pitcher, current.catcher, current.baseStealRunner) = (null, null, null, null);
        (current.ballistic, current.afterGameSituation) = (null, null);
        current.ClearStatusCache();
        if (!keepBefore) current.BeforeGameSituation = null;
    }

    /// Call it right before a step.
    public static void SaveBefore()
    {
        if (Instance.Value is { } current) current.BeforeGameSituation = current.afterGameSituation = new(Simulator);
    }
}
