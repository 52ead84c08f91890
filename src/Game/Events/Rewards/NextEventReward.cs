namespace Quorvin.Scene;

/// The next reward on an event's page, and what is missing for it. Hidden when none is left.
public sealed class NextEventReward : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text quantity = null!, missing = null!;

    public void Show(IEnumerable<RankingPointRewardElement.Data> rewards, int reached, string wordsKey)
    {
        var next = rewards.Where(reward => !reward.Acquired).MinBy(reward => reward.RequiredPoint);
        Object.Active = next != null;
        if (next == null) return;
        icon.SetGiftItem(next.Reward.giftableType, next.Reward.giftableId, next.Reward.amount);
        quantity.Value = icon.NameWithAmount;
        missing.Value = Localize.I.Format(wordsKey, next.RequiredPoint - reached);
    }
}
