namespace Quorvin.Scene;

/// One answer. The first has the id 1; the master id is the answer's row at an event of the journey, or 0.
public readonly record struct SelectionOption(int id, int masterId, string text, string jumpFlag, int delaySeconds)
{
    /// What it costs on the journey.
    public int RequirePoint => Master.AdventureSquareEventChoice.Get(masterId)?.requirePoint ?? 0;

    /// What it may bring there.
    public IReadOnlyList<Model.Master.AdventureReward> Rewards => Master.AdventureSquareEventChoice.Get(masterId)?.UsualRewards ?? [];
}
