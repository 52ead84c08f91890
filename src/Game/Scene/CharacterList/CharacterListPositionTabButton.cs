/*
 * A tab that stands for one position group. A click only runs the stored action; the look and IsOn
 * change when SwitchToggle is called.
 */
using Quorvin.GUI;
using Quorvin.Model;

namespace Quorvin.Scene.CharacterList;

public sealed class CharacterListPositionTabButton : Component
{
    Action? onClickAction;

    [Layout] readonly Button button = null!;
    [Layout] readonly Position.Group positionGroup = Position.Group.None;
    [Layout] readonly ToggleActiveObjects toggle = null!;

    /// None for the tab of all.
    public Position.Group PositionGroup => positionGroup;
    public bool IsOn { get; private set; }

    protected override void OnCreated() => button.OnOneClick(() => onClickAction?.Invoke());

    /// <summary>
    /// Replaces the former action. The click handler reads the field anew at each click, so this
    /// may come before or after OnCreated.
    /// </summary>
    public void SetOneClickEvent(Action onClick) => onClickAction = onClick;

    public void SwitchToggle(bool bOn)
    {
        toggle.SetActiveState(bOn);
        IsOn = bOn;
    }
}
