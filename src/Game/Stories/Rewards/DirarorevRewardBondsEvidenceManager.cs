/*
 * Passes the power, speed and technique of a reward to RewardAmounts, in this order.
 */
using Quorvin.SuccessCardGame;

namespace Quorvin.Dirarorev;

public sealed class DirarorevRewardBondsEvidenceManager : RewardAmounts
{
    public void Show(SuccessBondsEvidence bonds, Action onFinishDelegate) => Begin([bonds.Power, bonds.Speed, bonds.Technique], onFinishDelegate);
}
