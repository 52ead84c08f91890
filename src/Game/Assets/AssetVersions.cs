/*
 * Tracks which version of the assets the game runs on and which one the server has announced. The
 * version in use is read from the stored preference on first access and then kept per world. An
 * announcement changes the preference but not the version in use, so the two can differ until
 * UpdateAssetBundleVersion switches over.
 */
namespace Quorvin;

public static class AssetVersions
{
    static readonly PerWorld<string> VersionInUse = new(() => "");
    static readonly PerWorld<string?> AnnouncedVersion = new(() => null);

    extension(GameDefine)
    {
        /// The version of the assets in use.
        public static string AssetBundleVersion
        {
            get => VersionInUse.Value == "" ? VersionInUse.Value = AssetCacheUtil.CurrentAssetVersion : VersionInUse.Value;
            private set
            {
                AssetCacheUtil.PreviousAssetVersion = AssetCacheUtil.CurrentAssetVersion;
                AssetCacheUtil.CurrentAssetVersion = VersionInUse.Value = value;
            }
        }

        /// The version that the server named last.
        public static string? ReservedNextAssetBundleVersion => AnnouncedVersion.Value;

        // False while nothing is announced. With "5" in use and "6" announced it is true, until
        // the update makes both "6".
        public static bool IsAssetBundleVersionUpdatable => GameDefine.ReservedNextAssetBundleVersion is { } next && next != GameDefine.AssetBundleVersion;

        public static void AnnounceAssetBundleVersion(string version)
        {
            if (version == GameDefine.ReservedNextAssetBundleVersion) return;
            VersionInUse.Value = GameDefine.AssetBundleVersion;        // read before the preference changes
            AssetCacheUtil.CurrentAssetVersion = version;
            AnnouncedVersion.Value = version;
        }

        public static void UpdateAssetBundleVersion()
        {
            // Without an announcement the version in use stays as it is.
            if (GameDefine.ReservedNextAssetBundleVersion is not { } next) return;
            GameDefine.AssetBundleVersion = next;
            Log.Info($"The assets are now of version {next}");
        }
    }
}
