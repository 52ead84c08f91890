namespace Quorvin.Manager;

/// The tables of the game's design. Each feature adds its own.
public static partial class Master
{
    /// New tables have come. Whoever remembers something of the old ones lets go of it.
    public static event Action? OnAssetBundleUpdated;

    public static void NotifyAssetBundleUpdated() => OnAssetBundleUpdated?.Invoke();
}
