namespace Quorvin.Manager;

public static class NetworkManager
{
    /// A request has changed something about the player.
    public static event Action? OnUserDataUpdated;

    public static void NotifyUserDataUpdated() => OnUserDataUpdated?.Invoke();
}
