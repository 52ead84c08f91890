namespace Quorvin.GUI;

/// A button whose tick comes and goes with each tap.
public sealed class CheckBox : Component
{
    [Layout] readonly Button checkButton = null!;
    [Layout] readonly SceneObject checkObject = null!;

    /// Reports the new state after each tap. Call it once.
    public void Set(Action<bool>? onCheck) => checkButton.OnOneClick(() => Turn(onCheck));

    /// The same for every click, however quickly they follow.
    public void SetOnClick(Action<bool>? onCheck) => checkButton.OnClick(() => Turn(onCheck));

    void Turn(Action<bool>? onCheck)
    {
        checkObject.Active = !CheckState();
        onCheck?.Invoke(CheckState());
    }

    public bool CheckState() => checkObject.ActiveInTree;
    public void SetState(bool state) => checkObject.Active = state;
}
