namespace Quorvin.Scene;

/// A bond that makes a card stronger.
public sealed class StatusLinkItem : MemorialBaseItem
{
    [Layout] readonly StatusLinkDisplay statusLinkDisplay = null!;

    protected override string GuidePath => "help/190";

    protected override void Show() => statusLinkDisplay.Show(Model);
}
