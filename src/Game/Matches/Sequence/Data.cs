namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;
using static Quorvin.Match.Game.Play.Figures;
using Character = Quorvin.Match.NeoLogic.LuaData.Character;
using Inning = Quorvin.Match.Data.Inning;
using Position = Quorvin.Model.Position;

/// What the match shows in addition to its record: the count, the hits and errors so far, and the players in the current play.
public sealed class Data(Sequence sequence)
{
    public static readonly Position.Index[] defensePositions = [Position.Index.Pitcher, .. Position.FielderIndices];
    public static readonly Runner[] runners = [Runner.First, Runner.Second, Runner.Third];

    readonly int[] hits = new int[2], errors = new int[2]; // the player's side and the rival

    IUsableAtBat? counted;

    static LogicCore Core => Context.LogicCore;
    static IUsableAtBat Live => Context.AtBat;

    public PitchCount Count { get; } = new();

    /// Arts that girls add to the orders of a duel. They are shown right before the pitch.
    public List<Libretto> AfterBaseStealTacticArtSequence { get; } = [];

    /// The player's orders for this batter.
    public List<Model.Master.Tactic> GivenOrders { get; } = [];

    /// The last order that affected the play.
    public Model.Master.Tactic? OrderBehind(IUsableAtBat atBat) => GivenOrders.FindLast(order => atBat.HasHelped(order) != null);

    public int AllyHitCount => hits[0];
    public int EnemyHitCount => hits[1];
    public int AllyErrorCount => errors[0];
    public int EnemyErrorCount => errors[1];

    /// The player's side is at bat.
    public bool IsPlayerTurn => sequence.HalfIndex == 0 == Context.GameData!.isBatFirst;

    /// Orders for the next at-bat, by their ids.
    public Dictionary<int, Tactics> CurrentTacticDic => Core.CurrentTacticDic;

    public List<Tide> CurrentTide => GetCurrentTide();

    /// The player's momentum comes first. This also works before the match is shown.
    public static List<Tide> GetCurrentTide()
    {
        var both = LogicCore.GetCurrentTide();
        if (!Context.GameData!.isBatFirst) both.Reverse();
        return both;
    }

    public Inning? GetCurrentHalfInning() => Context.GameData!.innings.ElementAtOrDefault(sequence.HalfInningIndex);
    public IUsableAtBat? GetCurrentAtBat() => GetCurrentHalfInning()?.atBats.ElementAtOrDefault(sequence.AtBatIndex);

    /// May be called several times for one at-bat; it is only counted once.
    public void AddAtBatResult(IUsableAtBat atBat)
    {
        if (atBat == counted) return;
        counted = atBat;
        var (offence, defence) = atBat.IsPlayerTurn ? (0, 1) : (1, 0);
        if (atBat.IsHit()) hits[offence]++;
        if (atBat.IsError()) errors[defence]++;
    }

    public PlayerBase? GetCurrentDefensePlayerBase(Position.Index index) =>
        Core.CurrentInning().defenceTeam.order.PositionAt((int)index) is { } fielder ? new(fielder, Live.IsPlayerTurn) : null;

    public Member? GetCurrentDefense(Position.Index index) => GetCurrentDefensePlayerBase(index)?.OrderMember;
    public Member? GetCurrentPitcher() => Live.Pitcher.OrderMember;
    public Member? GetCurrentBatter() => Live.Batter.OrderMember;

    /// Returns the runner at the moment of the call. Before a step, that is the situation before the play.
    public Member? GetCurrentRunner(Runner runner) => GetRunner(GetCurrentAtBat(), runner);

    public Member? GetRunner(IUsableAtBat? atBat, Runner runner)
    {
        var bases = Core.CurrentInning().ground;
        return runner switch
        {
            Runner.First => OnBase(bases.First()),
            Runner.Second => OnBase(bases.Second()),
            Runner.Third => OnBase(bases.Third()),
            // The last runner to score comes first.
            _ => atBat?.GetReturnedPlayers() is { } home && home.Count > runner - Runner.Home0
                ? (IsPlayerTurn ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam).GetMember(home[^(runner - Runner.Home0 + 1)])
                : null,
        };
    }

    public void RegisterCurrentTactic(Tactics tactic)
    {
        if (CurrentTacticDic.ContainsKey(tactic.Id)) Log.Error($"Order {tactic.Id} is already on");
        else if (!tactic.IsInstanceTactics()) Core.Choose(tactic);
    }

    public void ClearCurrentTactic()
    {
        CurrentTacticDic.Clear();
        AfterBaseStealTacticArtSequence.Clear();
    }

    static Member? OnBase(Character? runner) => runner == null ? null : new PlayerBase(runner, !Live.IsPlayerTurn).OrderMember;
}
