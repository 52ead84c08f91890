namespace Quorvin.Scene.MatchResult;

/// A button that leads on from the result.
public abstract class ButtonCommon : Component
{
    [Layout] protected readonly Button button = null!;

    public bool Interactable { get => button.Interactable; set => button.Interactable = value; }

    /// Only one of the buttons is golden, and Enter presses it.
    public bool IsAdvised { set => (button.OnEnter, button.Get<ButtonFace>()!.Kind) = (value, value ? "primary" : "secondary"); }

    /// A press right after the button has appeared was meant for the previous page.
    protected void LeadsTo(Action way) => button.OnSeenClick(() => SceneManager.I.CurrentScene!.Leave(way));

    public bool IsActiveInHierarchy() => button.Object.ActiveInTree;
}
