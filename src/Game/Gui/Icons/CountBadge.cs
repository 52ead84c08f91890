namespace Quorvin.GUI;

/// A number in the corner of a reward.
public abstract class CountBadge : Component
{
    [Layout] readonly Text countText = null!;

    /// Shows the number, unless it is 1.
    public void SetCount(int count) => Show(count, from: 2);

    /// Shows no number below <paramref name="from"/>, and no badge below 1.
    protected void Show(int count, int from)
    {
        Object.Active = count >= 1;
        countText.Value = count >= from ? $"×{count}" : "";
    }
}
