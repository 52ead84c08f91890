namespace Quorvin.Scene;

/// A link that raises a card's values.
public sealed class StatusLinkItem : MemorialBaseItem
{
    [Layout] readonly StatusLinkDisplay statusLinkDisplay = null!;

    protected override string GuidePath => "help/190";

    protected override void Show() => statusLinkDisplay.Show(Model);
}
