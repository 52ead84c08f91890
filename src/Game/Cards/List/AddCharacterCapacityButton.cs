namespace Quorvin.Scene.CharacterList;

/// Makes room for more members. It lies beside their count.
public sealed class AddCharacterCapacityButton : Component
{
    Action? afterAddCapacityCallback;

    [Layout] readonly Button addCapacityButton = null!;

    protected override void OnCreated() => addCapacityButton.OnOneClick(() => OpenExtension(afterAddCapacityCallback));

    public void SetActive(bool active) => addCapacityButton.Object.Active = active;

    public void SetAfterAddCapacityCallback(Action? callback) => afterAddCapacityCallback = callback;

    /// Says so when there is no more room to be had, and returns false.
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
