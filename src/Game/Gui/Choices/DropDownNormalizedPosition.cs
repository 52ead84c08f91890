namespace Quorvin.GUI;

/// Scrolls to the selected entry when a drop-down opens.
public sealed class DropDownNormalizedPosition : Component
{
    bool opened;

    [Layout] DropDown? parentDropdown;

    protected override void OnEnabled() => opened = true;

    // The entries are laid out by now.
    protected override void OnLateFrame()
    {
        if (!opened) return;
        opened = false;
        parentDropdown ??= Object.InParents<DropDown>();
        if (parentDropdown == null || Get<ScrollView>() is not { Content: { } content } view) return;
        float room = content.Height - (view.Viewport ?? view.Rect).Height;
        float above = content.Height * parentDropdown.Value / Math.Max(1, parentDropdown.Options.Count);
        view.NormalizedPosition = new(0, room > 0 ? 1 - Math.Clamp(above / room, 0, 1) : 1);
    }
}
