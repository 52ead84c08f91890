using Quorvin.Model;

namespace Quorvin.Network;

/// The cards that only serve to raise others.
public class CharacterMaterialsTask() : ApiTask<PlayerMaterialCharacter>(Get, "/character/materials")
{
    protected override void UpdateModel()
    {
        if (Answer?.materials is { Count: > 0 } materials)
            AssetBundleManager.DownloadCharacterAssetsByCharacterIds(materials.Select(material => material.characterId),
                loadingScreenType: LoadingScreen.ScreenType.OpaqueWithTips);
        // The controller keeps what it has unless told to change.
        Player.MaterialCharacter.Set(Answer, forceNotify: true);
    }
}
