namespace Quorvin.Model;

/// What makes the team stronger most of all that the club can do at once with what it holds. Every screen that advises a training means this one.
/// <param name="Girl">Null where all who start train together.</param>
/// <param name="Gain">In strength; 0 where it is too small to be a reason for anything.</param>
public sealed record BestTraining(Character? Girl, TeamTraining Together, int Gain)
{
    /// An awakening is worth it even if she begins anew by it.
    public bool IsWorthIt => Gain > 0 || Awakens;

    public bool Awakens => Girl?.NextStep == GrowthStep.Awakening;

    /// Null when nobody who plays can get better.
    public static BestTraining? Find()
    {
        if (Player.Character.NextToTrain() is not { NextGrowth: { } growth } girl) return null;
        var (together, alone) = (new TeamTraining(), Player.Team.ToldGainBy(growth.After));
        return growth.Step == GrowthStep.Awakening || together.Shares.Count < 2 || alone > together.Gain
            ? new(girl, together, alone) : new(null, together, together.Gain);
    }
}
