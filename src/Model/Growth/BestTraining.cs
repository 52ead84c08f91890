namespace Quorvin.Model;

/// The training that makes the team strongest with the club's current supplies. All screens that suggest a training use this one.
/// <param name="Girl">Null when all starters train together.</param>
/// <param name="Gain">In strength; 0 if it is too small to be mentioned.</param>
public sealed record BestTraining(Character? Girl, TeamTraining Together, int Gain)
{
    /// An awakening is always worthwhile, even if the girl starts again at level 1.
    public bool IsWorthIt => Gain > 0 || Awakens;

    public bool Awakens => Girl?.NextStep == GrowthStep.Awakening;

    /// Null when no player can be improved.
    public static BestTraining? Find()
    {
        if (Player.Character.NextToTrain() is not { NextGrowth: { } growth } girl) return null;
        var (together, alone) = (new TeamTraining(), Player.Team.ToldGainBy(growth.After));
        return growth.Step == GrowthStep.Awakening || together.Shares.Count < 2 || alone > together.Gain
            ? new(girl, together, alone) : new(null, together, together.Gain);
    }
}
