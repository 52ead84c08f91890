namespace Quorvin.Asset;

public static class AssetBundleUpdateHelper
{
    /// Called after requests: when the server has named a new version of the assets, downloads the common files of it.
    public static void CheckAndUpdate(Action? onComplete, Action<Exception>? onError)
    {
        if (!GameDefine.IsAssetBundleVersionUpdatable)
        {
            onComplete?.Invoke();
            return;
        }
        AssetBundleManager.DownloadManifest(() =>
        {
            if (AssetBundleManager.HasUpdateAsset()) DownloadUpdatableAssets(onComplete, onError);
            else onComplete?.Invoke();
        }, onError ?? (_ => { }));
    }

    public static void DownloadUpdatableAssets(Action? onComplete, Action<Exception>? onError) =>
        AssetBundleManager.BulkDownloadAssets(onComplete, onError ?? (_ => { }), LoadingScreen.ScreenType.AssetDownload);
}
