using System.Globalization;

namespace Quorvin;

/// What this build of the game is made with, and the addresses and paths that follow from it.
public static class GameDefine
{
    public const string
        customUrlScheme = "quorvin://",
        defaultAssetVersion = "00000000000000",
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
        TutorialVoiceFile = "tutorial_voice",
        ProfileVoiceCuePrefix = "voice_",
        CardVoiceCuePrefix = "voice_";

    public const float DefaultVolumeBgm = 0.5f, DefaultVolumeSe = 0.48f, DefaultVolumeVoice = 1;

    const string TargetCountry = "jp";

    /// Hours ahead of universal time.
    static readonly Dictionary<string, int> TimeZoneDifferences = new() { ["jp"] = 9, ["tw"] = 8 };

    static readonly string[]
        GroupingSubFolders =
        [
            "animationprefabs", "card", "gacha", "game", "master", "episodescript", "easteregg", "sdbody", "sdchara", "success", "scripts",
            "rankingmatch", "scarecrow", "buddy", "tidebreak",
        ],
        OnDemandDownloadAssetCategory =
            ["card", "cardlayout", "episode", "sound", "easteregg", "titleanimationprefabs", "gacha", "ondemandloginbonus"];

    /// Shows what only developers need.
    public static bool isDebugBuild { get; set; }

    public static string GameServerUrl => EnvironmentSetting.Environment.gameServerUrl;
    public static int SignaturePort => EnvironmentSetting.Environment.signaturePort;
    public static string AssetServerUrl => EnvironmentSetting.Environment.assetServerUrl;
    public static string StaticServerUrl => $"{WebServerUrl}/";
    public static string StaticHTMLServerUrl => $"{WebServerUrl}/assets/static";

    static string WebServerUrl => EnvironmentSetting.Environment.webServerUrl;

    public static string BannerUrl(string imagePath) => $"{WebServerUrl}/banners/{imagePath}";
    public static string BroadcastBannerUrl(string imagePath) => $"{WebServerUrl}/broadcast_pictures/{imagePath}";
    public static string BroadcastComicUrl(string imagePath) => BroadcastBannerUrl(imagePath);

    public static string GetContactUrl(string platform, ulong userId, string deviceName, string osVersion, string appVersion)
    {
        string[] values = [.. new[] { platform, $"{userId}", deviceName, osVersion, appVersion }.Select(Uri.EscapeDataString)];
        return EnvironmentSetting.Environment.contactUrl
            + $"?platform={values[0]}&user_id={values[1]}&device_name={values[2]}&os_version={values[3]}&app_version={values[4]}";
    }

    public static string lobiUrl => BuildSettings.Get("Community");
    public static string OfficialYoutubeUrl => BuildSettings.Get("VideoChannel");
    public static string OfficialTwitterUrl => BuildSettings.Get("SocialAccount");
    public static string OfficialDiscordrUrl => BuildSettings.Get("ChatServer");
    public static string OfficialHomepageUrl => BuildSettings.Get("Homepage");
    public static string TermsOfServiceUrl => BuildSettings.Get("TermsOfService");

    /// Where a newer version of the game is to be had.
    public static string ApplicationStoreUrl =>
        SharedConstants.I.clientVersion.android.redirectUrl is { Length: > 0 } address ? address : BuildSettings.Get("StorePage");

    public static int ServerTimeZoneDifference => TimeZoneDifferences[TargetCountry];

    public static string AssetBundleRootPathOf(string version) => $"assets/{version}/{assetBundleFolder}";

    public static bool IsGroupingAssetBundleFolder(string category) => GroupingSubFolders.Contains(category.ToLowerInvariant());

    public static bool IsOnDemandDownloadCategory(string category) => OnDemandDownloadAssetCategory.Contains(category);

    /// The salt in the names that files bear on the asset server.
    public static string OnDemandDownloadFilenamePepper => BuildSettings.Get("AssetNameSalt");

    public static byte[] AssetBundleFileAesKey => System.Text.Encoding.UTF8.GetBytes(BuildSettings.Get("AssetBundleKey"));

    public static bool IsEncryptAssetBundleFile(string filePath) => filePath.Contains("master_") || filePath.Contains("scripts_");

    /// This version plays ahead of the others.
    public static bool IsPrerelease => SharedConstants.I.prerelease.android == ApplicationVersion;

    public static string ApplicationVersion { get; } = typeof(GameDefine).Assembly.GetName().Version!.ToString(3);
    public static int MajorVersion => VersionPart("Major", 0);
    public static int MinorVersion => VersionPart("Minor", 1);
    public static int PatchVersion => VersionPart("Patch", 2);

    static int VersionPart(string name, int index)
    {
        int part = int.Parse(ApplicationVersion.Split('.')[index], CultureInfo.InvariantCulture);
        Log.Info($"[{name} Application Version] {part}");
        return part;
    }
}
