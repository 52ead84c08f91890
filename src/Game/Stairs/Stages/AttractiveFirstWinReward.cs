/*
 * Shows one reward as an icon with its amount as text, and hides itself when there is none, so
 * callers can pass null without a check.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The best reward for the first victory on a stage.
public sealed class AttractiveFirstWinReward : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text amount = null!;

    public void Set(Reward? reward)
    {
        Object.Active = reward != null;
        if (reward == null) return;
        icon.SetGiftItem(reward.giftableType, reward.giftableId, 0);
        amount.Value = GiftableTypeHelper.AmountOf(reward.giftableType, reward.quantity);
    }
}
