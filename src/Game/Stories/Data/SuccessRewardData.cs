using Quorvin.SuccessCardGame;

namespace Quorvin.Dirarorev;

/// What a drama of a training run brings.
public sealed class SuccessRewardData
{
    /// The points before it.
    public SuccessCardScore CurrentPoints { get; set; }
    public SuccessCardScore RewardPoints { get; set; }
    public SuccessTreasureBox TreasureBoxAmount { get; set; }
    public SuccessBondsEvidence BondsEvidenceAmount { get; set; }
}
