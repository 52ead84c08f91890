using Quorvin.Model.Master;

using ScreenType = Quorvin.GUI.LoadingScreen.ScreenType;

namespace Quorvin;

public static class CharacterProfileExtensions
{
    /// How many of the steps to the next level she has taken.
    public static void ShowTrust(this Marks steps, int profileId, (int Rank, int Level) trust) =>
        (steps.Count, steps.Value) = (Manager.Master.TrustGrowthCurve.StepsIn(profileId, trust.Rank), trust.Level);

    /// Brings in the portraits of the girls who play.
    public static void UpdateProfileIcon(this MasterCharacterProfileController profiles, Action onCompletedCallback) =>
        AssetBundleManager.DownloadAssetBundlesByResourcePaths(
            [.. profiles.PlayableCharacterProfiles.Select(profile => $"Episode/CharacterThumbnail/CharacterThumbnail_{profile.id:D3}")],
            onCompletedCallback, loadingScreenType: ScreenType.OpaqueWithTips);
}
