namespace Quorvin.Asset;

/// Where assets come from and where they are kept.
public static class AssetBundleRuntimeSettings
{
    public static string AssetServerRootURL => $"{GameDefine.AssetServerUrl}/{GameDefine.AssetBundleRootPath}/{CommonUtil.GetPlatformName()}";

    public static string RemoteAssetPath(string category, string fileName) => $"{AssetServerRootURL}/{category}/{fileName}";

    public static string RemoteManifestPath => $"{AssetServerRootURL}/{GameDefine.manifestFolder}/{GameDefine.unifiedManifestFileName}";

    public static string FileSaveRootPath => DataFolder.Root;
    public static string AssetSavePath => $"{FileSaveRootPath}/assetBundle";
    public static string ManifestSavePath => $"{FileSaveRootPath}/{GameDefine.manifestFolder}";
}
