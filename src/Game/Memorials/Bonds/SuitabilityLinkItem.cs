/*
 * Passes the item's link to the display of positions and names the matching help page.
 */
namespace Quorvin.Scene;

/// A link that adds positions.
public sealed class SuitabilityLinkItem : MemorialBaseItem
{
    [Layout] readonly SuitabilityLinkDisplay suitabilityLinkDisplay = null!;

    protected override string GuidePath => "help/192";

    protected override void Show() => suitabilityLinkDisplay.Show(Model);
}
