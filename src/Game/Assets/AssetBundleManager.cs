namespace Quorvin.Manager;

/// The downloadable assets: which ones exist, which are installed, and how they are fetched.
public static partial class AssetBundleManager
{
    static readonly PerWorld<UnifiedManifest?> unifiedManifest = new(() => null);

    /// A foreground download has installed new assets.
    public static event Action? OnAssetBundleUpdated
    {
        add => Master.OnAssetBundleUpdated += value;
        remove => Master.OnAssetBundleUpdated -= value;
    }

    /// What the server offers; null until it is known.
    public static UnifiedManifest? Manifest => unifiedManifest.Value;

    public static bool IsManifestEnabled => Manifest != null;

    /// Tells every cache of old assets to clear itself.
    public static void NotifyAssetBundleUpdated()
    {
        Layouts.Forget();
        Picture.Forget();
        Master.NotifyAssetBundleUpdated();
    }
}
