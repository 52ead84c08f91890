namespace Quorvin.Manager;

public static class AssetBundleManager
{
    /// A download in the foreground has brought new assets.
    public static event Action? OnAssetBundleUpdated;

    public static void NotifyAssetBundleUpdated() => OnAssetBundleUpdated?.Invoke();
}
