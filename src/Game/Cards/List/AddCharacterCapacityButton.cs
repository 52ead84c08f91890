namespace Quorvin.Scene.CharacterList;

/// A button beside the number of members that makes room for more.
public sealed class AddCharacterCapacityButton : Component
{
    Action? afterAddCapacityCallback;

    [Layout] readonly Button addCapacityButton = null!;

    protected override void OnCreated() => addCapacityButton.OnOneClick(() => OpenExtension(afterAddCapacityCallback));

    public void SetActive(bool active) => addCapacityButton.Object.Active = active;

    public void SetAfterAddCapacityCallback(Action? callback) => afterAddCapacityCallback = callback;

    /// Shows a message and returns false when the roster can't be extended any further.
    public static bool OpenExtension(Action? extended = null)
    {
        if (Player.User.User is { } user && user.characterCapacity < SharedConstants.I.user.characterCapacity.max)
        {
            CapacityExtensionConfirmDialog.Open(extended);
            return true;
        }
        DialogUtil.ShowOkDialog(Localize.I.Get("CapacityExtensionLimitHeader"), Localize.I.Get("CapacityExtensionLimitBody"));
        return false;
    }
}
