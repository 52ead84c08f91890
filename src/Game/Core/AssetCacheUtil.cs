namespace Quorvin;

/// What the game remembers about its assets between two runs.
public static class AssetCacheUtil
{
    /// The version that the server named last.
    public static string CurrentAssetVersion
    {
        get => Preferences.GetString("asset.version.current");
        set => Preferences.SetString("asset.version.current", value);
    }

    /// The version in use before the last update.
    public static string PreviousAssetVersion
    {
        get => Preferences.GetString("asset.version.prev");
        set => Preferences.SetString("asset.version.prev", value);
    }
}
