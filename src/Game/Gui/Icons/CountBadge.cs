namespace Quorvin.GUI;

/// A number in the corner of a reward.
public abstract class CountBadge : Component
{
    [Layout] readonly Text countText = null!;

    /// Says how many, unless it is one.
    public void SetCount(int count) => Show(count, from: 2);

    /// Below <paramref name="from"/> the badge says nothing, below 1 it is gone.
    protected void Show(int count, int from)
    {
        Object.Active = count >= 1;
        countText.Value = count >= from ? $"×{count}" : "";
    }
}
