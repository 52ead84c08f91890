using Quorvin.Scene.Stair;

namespace Quorvin.GUI;

/// A button that changes a value while it is held. Another object replaces it when the value can't change.
public sealed class UpDownToggleButton : Component
{
    [Layout] readonly ValueChangeButton checkButtonOn = null!;
    [Layout] readonly SceneObject checkButtonOff = null!;

    public void SetState(bool state) => (checkButtonOn.Object.Active, checkButtonOff.Active) = (state, !state);
    public void SetPush(Action? push) => checkButtonOn.Push = push;
    public void SetAfterPush(Action? afterPush) => checkButtonOn.AfterPush = afterPush;
}
