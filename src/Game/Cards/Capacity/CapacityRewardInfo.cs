namespace Quorvin.Dialog;

/// A line in a list of rewards: more room for cards.
public sealed class CapacityRewardInfo : Component
{
    [Layout] readonly Text titleText = null!, amountText = null!;

    public void Set(string title, int amount) => (titleText.Value, amountText.Value) = (title, $"+{amount:N0}");
}
