/*
 * Shows a named value in one of two layouts, a single text or a pair; each Show call turns one
 * layout on and the other off, so a line can switch between them.
 */
namespace Quorvin.Dialog.CharacterTrustDetail;

/// A value before and after.
public sealed class TrustGrowthLine : Component
{
    [Layout] readonly Text label = null!, only = null!, before = null!, after = null!;
    [Layout] readonly SceneObject change = null!;

    public string Name { set => label.Value = value; }

    public void Show(string value)
    {
        (only.Object.Active, change.Active) = (true, false);
        only.Value = value;
    }

    public void Show(string from, string to)
    {
        (only.Object.Active, change.Active) = (false, true);
        (before.Value, after.Value) = (from, to);
    }
}
