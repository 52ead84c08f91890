/*
 * Shows one tab as lit or unlit by swapping two objects, and passes taps to the action that was
 * set last.
 */
namespace Quorvin.Scene.CharacterList;

public sealed class CharacterListPositionTabButton : Component
{
    Action? onClickAction;

    [Layout] readonly Position.Group positionGroup = Position.Group.None;
    [Layout] readonly SceneObject onTab = null!, offTab = null!;

    /// Null for the tab that shows all.
    public Position.Group PositionGroup => positionGroup;
    public Button Button => field ??= Get<Button>()!;
    public bool IsOn => onTab.Active;

    /// <summary>
    /// Subscribed once, the button reads the field at each tap, so a new action replaces the old
    /// one.
    /// </summary>
    protected override void OnCreated() => Button.OnOneClick(() => onClickAction?.Invoke());

    public void SetOneClickEvent(Action onClick) => onClickAction = onClick;

    public void SwitchToggle(bool on) => (onTab.Active, offTab.Active) = (on, !on);
}
