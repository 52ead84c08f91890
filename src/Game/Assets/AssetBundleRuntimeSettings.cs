/*
 * Builds the server addresses and local folders for assets from the values in GameDefine and
 * DataFolder. Remote paths share RootOf, which joins server, version folder and platform.
 */
namespace Quorvin.Asset;

/// Where assets come from and where they are kept.
public static class AssetBundleRuntimeSettings
{
    public static string AssetServerRootURL => RootOf(GameDefine.AssetBundleVersion);

    static string RootOf(string version) => $"{GameDefine.AssetServerUrl}/{GameDefine.AssetBundleRootPathOf(version)}/{CommonUtil.GetPlatformName()}";

    public static string RemoteAssetPath(string category, string fileName) => $"{AssetServerRootURL}/{category}/{fileName}";

    /// <summary>
    /// Takes the version as a parameter, so a manifest can be addressed for another version than
    /// GameDefine.AssetBundleVersion, which RemoteAssetPath uses.
    /// </summary>
    public static string RemoteManifestPath(string version) => $"{RootOf(version)}/{GameDefine.manifestFolder}/{GameDefine.unifiedManifestFileName}";

    public static string FileSaveRootPath => DataFolder.Root;
    public static string AssetSavePath => $"{FileSaveRootPath}/assetBundle";
    public static string ManifestSavePath => $"{FileSaveRootPath}/{GameDefine.manifestFolder}";
}
