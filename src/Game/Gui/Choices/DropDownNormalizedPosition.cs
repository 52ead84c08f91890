namespace Quorvin.GUI;

/// Opens the list of a drop-down with the chosen entry in sight.
public sealed class DropDownNormalizedPosition : Component
{
    bool opened;

    [Layout] DropDown? parentDropdown;

    protected override void OnEnabled() => opened = true;

    // By now the entries have their places.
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
