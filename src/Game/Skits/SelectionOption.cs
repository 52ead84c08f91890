namespace Quorvin.Scene;

/// One answer. The ids start at 1. The master id is the row of the answer at an event of a journey, or 0.
public readonly record struct SelectionOption(int id, int masterId, string text, string jumpFlag, int delaySeconds)
{
    /// The cost of the answer on a journey.
    public int RequirePoint => Master.AdventureSquareEventChoice.Get(masterId)?.requirePoint ?? 0;

    /// The possible rewards on a journey.
    public IReadOnlyList<Model.Master.AdventureReward> Rewards => Master.AdventureSquareEventChoice.Get(masterId)?.UsualRewards ?? [];
}
