namespace Quorvin.GUI;

/// Keeps the widget beside it in one state, for pages that show all states.
public sealed class StateSample : Component
{
    [Layout] public Look State { get; set; }

    /// Opens the list of a drop-down.
    [Layout] public bool Open { get; set; }

    int frames;

    // The widget sets its own state in its first frame, and again when that changes.
    protected override void OnLateFrame()
    {
        if (++frames != 2) return;
        if (Open) Get<DropDown>()?.OnSubmit();
        foreach (var component in Object.Components)
            if (component is IShowsLook look) look.Show(State);
    }
}
