namespace Quorvin.GUI;

public sealed class BondsEvidenceRewardIcon : CountBadge
{
    /// Shows the number, even if it is 1.
    public void SetNaturalCount(int count) => Show(count, from: 1);
}
