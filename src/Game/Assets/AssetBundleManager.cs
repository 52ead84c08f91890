namespace Quorvin.Manager;

public static class AssetBundleManager
{
    /// A download in the foreground has brought new assets.
    public static event Action? OnAssetBundleUpdated;

    public static bool DeleteAllAssetBundle() => true;
    public static void NotifyAssetBundleUpdated() => OnAssetBundleUpdated?.Invoke();
}
