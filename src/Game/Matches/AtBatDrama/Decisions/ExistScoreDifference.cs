namespace Quorvin.Match.AtBatDrama;

/// How far the player's side was ahead after any half inning so far. The one that is being played counts as well.
public sealed class ExistScoreDifference(Relation.RelationType relation, int scoreDifference) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument)
    {
        var simulator = argument.Simulator;
        var finished = LuaHelper.GetInningScore(simulator);
        List<int> top = [.. finished.top ?? []], bottom = [.. finished.bottom ?? []];
        (simulator.OnTop() ? top : bottom).Add(simulator.currentInning.inningScore);
        if (top.Count == bottom.Count + 1) bottom.Add(0);
        int lead = 0, sign = simulator.batFirst ? 1 : -1;
        return top.Zip(bottom).SelectMany(inning => new[] { inning.First * sign, -inning.Second * sign })
            .Any(runs => Relation.RelationTable[relation](lead += runs, scoreDifference));
    }
}
