/*
 * Holds when second or third base is taken; a runner on first alone isn't enough.
 */
namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.NeoLogic.LuaData;

/// On second or third base.
public sealed class ExistScoringRunner : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument)
    {
        var bases = argument.Simulator.currentInning.ground;
        return IsThere(bases.Second()) || IsThere(bases.Third());
    }

    /// <summary>
    /// An id of 0 counts as an empty base, just as null does.
    /// </summary>
    static bool IsThere(Character? runner) => runner is { id: not 0 };
}
