using R3;

namespace Quorvin.Engine;

/// Something that is on or off. In a group, only one at most can be on.
public class Toggle : Selectable, IPointerClick
{
    readonly Subject<bool> changes = new();

    [Layout] public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Object?.Touch();
            if (!Created) return;
            Show();
            if (value) Group?.TurnOffOthers(this);
            changes.OnNext(value);
        }
    }

    /// Shown while the toggle is on, or off.
    [Layout] public SceneObject? On { get; set; }
    [Layout] public SceneObject? Off { get; set; }

    /// By default the next group above.
    [Layout] public ToggleGroup? Group { get; set; }

    public Observable<bool> Changes => changes;

    protected override void OnCreated()
    {
        Group ??= Object.InParents<ToggleGroup>();
        Show();
    }

    public void OnClicked(PointerEvent e) => OnSubmit();

    public override void OnSubmit()
    {
        if (CanUse && !(IsOn && Group is { AllowNone: false })) IsOn = !IsOn;
    }

    void Show()
    {
        if (On != null) On.Active = IsOn;
        if (Off != null) Off.Active = !IsOn;
    }

    protected override void OnDestroyed() => changes.Dispose();
}
