namespace Quorvin.GUI;

public sealed class BondsEvidenceRewardIcon : CountBadge
{
    /// Says how many, also for one.
    public void SetNaturalCount(int count) => Show(count, from: 1);
}
