/*
 * Base of the places on a board: setting PanelState shows the look for that state and hides the
 * other two, and a tap ends in the subclass's Open.
 */
namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// A place on a trust board, with a different look for each of its states.
public abstract class Panel : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject active = null!, inactive = null!, disable = null!;
    [Layout] protected readonly SceneObject balloon = null!;

    public PanelState PanelState
    {
        get;
        protected set
        {
            field = value;
            (active.Active, inactive.Active, disable.Active) = (value == PanelState.Active, value == PanelState.Inactive, value == PanelState.Disable);
        }
    }

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        // Has to come before Open, or it would also close the dialog that Open shows.
        DialogManager.CloseAll();
        Open();
    });

    protected string? ClosedBecause { set => button.OpenUnless(value); }

    public abstract void Open();
}
