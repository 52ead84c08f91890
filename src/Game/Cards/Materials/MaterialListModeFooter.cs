namespace Quorvin.Scene;

/// Switches from looking at materials to selling them, or back to the members.
public sealed class MaterialListModeFooter : Component
{
    [Layout] readonly Button playerButton = null!, sellButton = null!;

    public event Action? OnSell, OnMembers;

    protected override void OnCreated()
    {
        playerButton.OnOneClick(() => OnMembers?.Invoke());
        sellButton.OnOneClick(() => OnSell?.Invoke());
    }
}
