using R3;

namespace Quorvin.GUI;

/// Tells for which value the toggle beside it stands.
public abstract class RadioToggleType<T> : Component where T : struct, Enum
{
    bool silent;

    [Layout] readonly T type;

    public T Type => type;
    public Toggle CachedToggle => field ??= Get<Toggle>()!;

    /// The player has turned the toggle.
    public Action<bool>? OnValueChangedByInput { get; set; }

    protected override void OnCreated() => Own(CachedToggle.Changes.Subscribe(on =>
    {
        if (!silent) OnValueChangedByInput?.Invoke(on);
    }));

    public void SetIsOnSilently(bool isOn)
    {
        silent = true;
        CachedToggle.IsOn = isOn;
        silent = false;
    }
}
