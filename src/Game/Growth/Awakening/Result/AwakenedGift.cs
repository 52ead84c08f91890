namespace Quorvin.GUI;

/// A bonus that only UR cards have, and its effect.
public sealed class AwakenedGift : Component
{
    [Layout] readonly Text label = null!, effect = null!;

    public void Show(string title, string? use) => (label.Value, effect.Value) = (title, use ?? "");
}
