/*
 * Deletes the downloaded bundles, then one step later the cached web images, holding a transparent
 * loading screen until the sequence ends.
 */
using System.Collections;

namespace Quorvin;

public static class ClearAssetCache
{
    /// Deletes everything that was downloaded.
    public static IEnumerator Process()
    {
        using var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        AssetBundleManager.DeleteAllAssetBundle();
        yield return null;
        WebImageCacheHelper.ClearWabImageCaches();
    }
}
