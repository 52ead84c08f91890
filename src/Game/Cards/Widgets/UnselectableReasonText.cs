/*
 * Collects reasons as bits and shows the text of the lowest one, hiding itself when none is left.
 */
namespace Quorvin.GUI;

/// Shows the most important reason why a card can't be selected.
public sealed class UnselectableReasonText : Component
{
    [Layout] readonly Text label = null!;

    int reasons;

    /// <summary>
    /// Bit n stands for enum value n, so the enum's order is the priority: InOrder (1) and Partner
    /// (3) give binary 1010, with one trailing zero, hence InOrder.
    /// </summary>
    public UnselectableReason? Shown => reasons == 0 ? null : (UnselectableReason)int.TrailingZeroCount(reasons);

    public void Clear()
    {
        reasons = 0;
        Paint();
    }

    public void Set(UnselectableReason reason, bool on)
    {
        int before = reasons;
        reasons = on ? reasons | 1 << (int)reason : reasons & ~(1 << (int)reason);
        if (reasons != before) Paint();
    }

    void Paint()
    {
        Object.Active = reasons != 0;
        if (Shown is { } shown) label.Value = Localize.I.Get($"CannotChoose{shown}");
    }
}
