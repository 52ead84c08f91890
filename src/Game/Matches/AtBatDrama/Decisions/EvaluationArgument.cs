namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.NeoLogic.LuaData;

/// The moment about which a decision is made.
/// <param name="PlayedDramaInningLog">The half innings in which a duel was played.</param>
public sealed record EvaluationArgument(Simulator Simulator, IReadOnlySet<Inning> PlayedDramaInningLog, bool IsAfterAtBat)
{
    public Inning CurrentInning => new(Simulator.InningNumber(), Simulator.OnTop());
    public int Lead => Simulator.PlayerTeam().score - Simulator.OpponentTeam().score;
    public int OffenceDeficit => Simulator.DefenceTeam().score - Simulator.OffenceTeam().score;

    /// Of all runners.
    public ulong[] RunnerIds => [.. Simulator.currentInning.ground.Bases().Select(runner => runner?.id ?? 0).Where(id => id != 0)];
}
