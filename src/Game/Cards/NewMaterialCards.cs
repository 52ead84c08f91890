namespace Quorvin;

/// The first card of a kind needs its pictures.
static class NewMaterialCards
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void FetchPictures() => Player.MaterialCharacter.OnAdded =
        card => AssetBundleManager.DownloadCharacterAssetsByCharacterIds([card.characterId], loadingScreenType: GUI.LoadingScreen.ScreenType.Transparent);
}
