namespace Quorvin.Manager;

/// The assets that the game downloads: which there are, whether they are here, and how they come.
public static partial class AssetBundleManager
{
    static readonly PerWorld<UnifiedManifest?> unifiedManifest = new(() => null);

    /// A download in the foreground has brought new assets.
    public static event Action? OnAssetBundleUpdated
    {
        add => Master.OnAssetBundleUpdated += value;
        remove => Master.OnAssetBundleUpdated -= value;
    }

    /// What the server offers; null until it is known.
    public static UnifiedManifest? Manifest => unifiedManifest.Value;

    public static bool IsManifestEnabled => Manifest != null;

    /// Whoever remembers something of the old assets lets go of it.
    public static void NotifyAssetBundleUpdated()
    {
        Layouts.Forget();
        Picture.Forget();
        Master.NotifyAssetBundleUpdated();
    }
}
