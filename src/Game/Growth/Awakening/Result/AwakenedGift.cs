namespace Quorvin.GUI;

/// What only the rarest cards have, and what it does.
public sealed class AwakenedGift : Component
{
    [Layout] readonly Text label = null!, effect = null!;

    public void Show(string title, string? use) => (label.Value, effect.Value) = (title, use ?? "");
}
