namespace Quorvin.Manager;

public static class AssetFileUtil
{
    /// Before a change of screen: what the new one opens again loses its mark.
    public static void MarkAssetBundlesForUnloading() { }

    public static void UnloadMarkedAssetBundles() { }

    public static void DeleteAllAssetFiles() { }
}
