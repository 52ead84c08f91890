/*
 * Gathers fixed names and volumes and derives addresses from two sources: the current
 * EnvironmentSetting for servers, and BuildSettings for keys and public pages. The addresses are
 * computed on each access, so a change of environment applies to the next read, while strings that
 * callers have kept stay as they were. A missing build setting throws when it is read.
 */
namespace Quorvin;

/// The constants of this build, with the addresses and paths that depend on them.
public static class GameDefine
{
    public const string
        assetBundleFolder = "AssetBundles",
        manifestFolder = "manifest",
        unifiedManifestFileName = "UnifiedManifest",
        BgmPrefix = "bgm_",
        ProfileVoicePrefix = "voice_profile_",
        CardVoicePrefix = "voice_character_",
        DirarorevVoicePrefix = "voice_dirarorev_",
        SeDownloadFile = "se_download",
        SePreinstallFile = "se_preinstall",
        SystemVoiceFilePrefix = "system_voice_profile_",
        TutorialVoiceFile = "tutorial_voice";

    public const float DefaultVolumeBgm = 0.5f, DefaultVolumeSe = 0.48f, DefaultVolumeVoice = 1;

    /// <summary>
    /// Compared exactly, including case.
    /// </summary>
    static readonly string[] OnDemandDownloadAssetCategory =
        ["card", "cardlayout", "episode", "sound", "easteregg", "titleanimationprefabs", "gacha", "ondemandloginbonus"];

    /// Enables features for developers.
    public static bool isDebugBuild { get; set; }

    public static string GameServerUrl => EnvironmentSetting.Environment.gameServerUrl;
    public static int SignaturePort => EnvironmentSetting.Environment.signaturePort;
    public static string AssetServerUrl => EnvironmentSetting.Environment.assetServerUrl;
    /// <summary>
    /// Ends with a slash, unlike StaticHTMLServerUrl, so callers append paths differently.
    /// </summary>
    public static string StaticServerUrl => $"{WebServerUrl}/";
    public static string StaticHTMLServerUrl => $"{WebServerUrl}/assets/static";

    static string WebServerUrl => EnvironmentSetting.Environment.webServerUrl;

    /// <summary>
    /// The path is inserted as it is, so it should have no slash at the start.
    /// </summary>
    public static string BannerUrl(string imagePath) => $"{WebServerUrl}/banners/{imagePath}";
    public static string BroadcastPictureUrl(string imagePath) => $"{WebServerUrl}/broadcast_pictures/{imagePath}";

    public static string GetContactUrl(string platform, ulong userId, string deviceName, string osVersion, string appVersion)
    {
        // Escaping keeps reserved characters from breaking the query: "A&B" becomes "A%26B". The
        // order here must match the indices below.
        string[] values = [.. new[] { platform, $"{userId}", deviceName, osVersion, appVersion }.Select(Uri.EscapeDataString)];
        return EnvironmentSetting.Environment.contactUrl
            + $"?platform={values[0]}&user_id={values[1]}&device_name={values[2]}&os_version={values[3]}&app_version={values[4]}";
    }

    public static string OfficialHomepageUrl => BuildSettings.Get("Homepage");
    public static string TermsOfServiceUrl => BuildSettings.Get("TermsOfService");

    /// Where the player can get a newer version of the game.
    public static string ApplicationStoreUrl =>
        SharedConstants.I.clientVersion.android.redirectUrl is { Length: > 0 } address ? address : BuildSettings.Get("StorePage");

    /// <summary>
    /// Version "7" gives "assets/7/AssetBundles", without a slash at either end.
    /// </summary>
    public static string AssetBundleRootPathOf(string version) => $"assets/{version}/{assetBundleFolder}";

    public static bool IsOnDemandDownloadCategory(string category) => OnDemandDownloadAssetCategory.Contains(category);

    /// The salt for the hashed file names on the asset server.
    public static string OnDemandDownloadFilenamePepper => BuildSettings.Get("AssetNameSalt");

    /// <summary>
    /// AES accepts 16, 24 or 32 bytes, so the setting's UTF-8 form must have one of these lengths.
    /// </summary>
    public static byte[] AssetBundleFileAesKey => System.Text.Encoding.UTF8.GetBytes(BuildSettings.Get("AssetBundleKey"));

    /// <summary>
    /// Looks at the whole path, so a folder name can match too.
    /// </summary>
    public static bool IsEncryptAssetBundleFile(string filePath) => filePath.Contains("master_") || filePath.Contains("scripts_");

    /// This version is newer than the public one.
    public static bool IsPrerelease => SharedConstants.I.prerelease.android == ApplicationVersion;

    public static string ApplicationVersion { get; } = typeof(GameDefine).Assembly.GetName().Version!.ToString(3);
}
