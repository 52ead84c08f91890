/*
 * Downloads the bundles a resource needs, then loads the object and hands it to the callback; a
 * failed download is logged and reported as null.
 */
namespace Quorvin.Manager;

public static partial class AssetBundleManager
{
    public static void LoadObjectOnDemand<T>(string resourcePath, string? subAssetName, Action<T?> onAssetReadyCallback) where T : class =>
        DownloadAssetBundlesByResourcePaths([resourcePath], () => onAssetReadyCallback(ResourceManager.I.LoadObject<T>(resourcePath, subAssetName)), e =>
        {
            Log.Error($"An asset can't be loaded: {e.Message}");
            onAssetReadyCallback(null);
        });
}
