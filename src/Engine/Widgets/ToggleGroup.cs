namespace Quorvin.Engine;

/// Keeps at most one of the toggles below it on.
public sealed class ToggleGroup : Component
{
    /// The player may switch off the one that is on.
    [Layout] public bool AllowNone { get; set; }

    internal void TurnOffOthers(Toggle on)
    {
        foreach (var toggle in Object.AllInChildren<Toggle>(inactive: true))
            if (toggle != on && toggle.Group == this) toggle.IsOn = false;
    }
}
