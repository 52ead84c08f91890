namespace Quorvin.GUI;

/// Toggles for the values of an enumeration, of which one at most is on.
public abstract class RadioToggleGroup<TEnumType, TToggleType> : Component
    where TEnumType : struct, Enum
    where TToggleType : RadioToggleType<TEnumType>
{
    [Layout] readonly List<TToggleType> toggles = [];

    /// The player may turn off the one that is on.
    [Layout] readonly bool allowAllOff;

    /// A tap on the one that is on reports its value again.
    [Layout] readonly bool notifySameOn;

    public TEnumType? CurrentMode { get; private set; }

    /// Comes before the other toggles go off.
    public Action<TEnumType?>? OnModeChange { get; set; }

    protected override void OnCreated()
    {
        foreach (var toggle in toggles) toggle.OnValueChangedByInput = on => OnInput(toggle, on);
    }

    void OnInput(TToggleType toggle, bool on)
    {
        if (on) SetMode(toggle.Type);
        else if (allowAllOff) SetMode(null);
        else
        {
            toggle.SetIsOnSilently(true);
            if (notifySameOn) SetMode(CurrentMode, forceNotify: true);
        }
    }

    public void SetMode(TEnumType? mode, bool forceNotify = false)
    {
        if (!forceNotify && EqualityComparer<TEnumType?>.Default.Equals(mode, CurrentMode)) return;
        CurrentMode = mode;
        OnModeChange?.Invoke(mode);
        UpdateToggles(mode);
    }

    public void UpdateToggles(TEnumType? mode)
    {
        foreach (var toggle in toggles) toggle.SetIsOnSilently(EqualityComparer<TEnumType?>.Default.Equals(toggle.Type, mode));
    }
}
