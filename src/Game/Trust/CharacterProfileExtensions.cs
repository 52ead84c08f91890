/*
 * Helpers for the trust views: one sets a row of marks from the growth curve, its count being the
 * steps in the girl's rank and its value her level; the other downloads the playable girls'
 * thumbnails and then runs the callback.
 */
using Quorvin.Model.Master;

using ScreenType = Quorvin.GUI.LoadingScreen.ScreenType;

namespace Quorvin;

public static class CharacterProfileExtensions
{
    /// Shows the progress within her trust level.
    public static void ShowTrust(this Marks steps, int profileId, (int Rank, int Level) trust) =>
        (steps.Count, steps.Value) = (Manager.Master.TrustGrowthCurve.StepsIn(profileId, trust.Rank), trust.Level);

    /// Updates the portraits of the players.
    public static void UpdateProfileIcon(this MasterCharacterProfileController profiles, Action onCompletedCallback) =>
        AssetBundleManager.DownloadAssetBundlesByResourcePaths(
            [.. profiles.PlayableCharacterProfiles.Select(profile => $"Episode/CharacterThumbnail/CharacterThumbnail_{profile.id:D3}")],
            onCompletedCallback, loadingScreenType: ScreenType.OpaqueWithTips);
}
