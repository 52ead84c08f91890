using Quorvin.SuccessCardGame;

namespace Quorvin.Dirarorev;

/// The rewards of a drama in a training run.
public sealed class SuccessRewardData
{
    /// The points before the drama.
    public SuccessCardScore CurrentPoints { get; set; }
    public SuccessCardScore RewardPoints { get; set; }
    public SuccessTreasureBox TreasureBoxAmount { get; set; }
    public SuccessBondsEvidence BondsEvidenceAmount { get; set; }
}
