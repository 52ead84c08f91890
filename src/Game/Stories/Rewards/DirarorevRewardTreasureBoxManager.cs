/*
 * Hands over the box counts as bronze, silver, gold; the displays in the layout need the same
 * order.
 */
using Quorvin.SuccessCardGame;

namespace Quorvin.Dirarorev;

public sealed class DirarorevRewardTreasureBoxManager : RewardAmounts
{
    public void Show(SuccessTreasureBox treasure, Action onFinishDelegate) => Begin([treasure.Bronze, treasure.Silver, treasure.Gold], onFinishDelegate);
}
