namespace Quorvin.GUI;

/// Two faces, one of which is visible; a tap switches them.
public sealed class ToggleButton : Component
{
    [Layout] readonly Button checkButtonOn = null!, checkButtonOff = null!;

    public Button CheckButtonOn => checkButtonOn;
    public Button CheckButtonOff => checkButtonOff;

    /// Taps don't switch it, but run <see cref="ActionToggleDisabled"/>.
    public bool ToggleDisabled { get; set; }
    public Action? ActionToggleDisabled { get; set; }

    /// Reports the new state after each tap. Call it once.
    public void Set(Action<bool>? onCheck)
    {
        checkButtonOn.OnOneClick(() => Turn(false, onCheck));
        checkButtonOff.OnOneClick(() => Turn(true, onCheck));
    }

    void Turn(bool state, Action<bool>? onCheck)
    {
        if (ToggleDisabled)
        {
            ActionToggleDisabled?.Invoke();
            return;
        }
        SetState(state);
        onCheck?.Invoke(state);
    }

    public void SetState(bool state)
    {
        checkButtonOn.Object.Active = state;
        checkButtonOff.Object.Active = !state;
    }

    public bool CheckState() => checkButtonOn.Object.ActiveInTree;
    public bool CheckStateSelf() => checkButtonOn.Object.Active;
}
