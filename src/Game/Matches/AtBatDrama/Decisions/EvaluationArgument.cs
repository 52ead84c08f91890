namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.NeoLogic.LuaData;

/// The moment about which a decision is made.
/// <param name="PlayedDramaInningLog">The half inning of each duel so far.</param>
public sealed record EvaluationArgument(Simulator Simulator, IReadOnlyList<Inning> PlayedDramaInningLog, bool IsAfterAtBat)
{
    public Inning CurrentInning => new(Simulator.InningNumber(), Simulator.OnTop());

    /// Of all runners.
    public ulong[] RunnerIds => [.. Simulator.currentInning.ground.Bases().Select(runner => runner?.id ?? 0).Where(id => id != 0)];
}
