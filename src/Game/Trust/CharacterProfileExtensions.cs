using Quorvin.Model.Master;

using ScreenType = Quorvin.GUI.LoadingScreen.ScreenType;

namespace Quorvin;

public static class CharacterProfileExtensions
{
    /// Brings in the portraits of the girls who play.
    public static void UpdateProfileIcon(this MasterCharacterProfileController profiles, Action onCompletedCallback) =>
        AssetBundleManager.DownloadAssetBundlesByResourcePaths(
            [.. profiles.PlayableCharacterProfiles.Select(profile => $"Episode/CharacterThumbnail/CharacterThumbnail_{profile.id:D3}")],
            onCompletedCallback, loadingScreenType: ScreenType.OpaqueWithTips);
}
