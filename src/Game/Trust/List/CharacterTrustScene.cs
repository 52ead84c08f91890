namespace Quorvin.Scene;

/// How much each girl trusts the player. Her board opens above the list.
[TipsTag("common")]
[SceneManifest("CharacterTrust", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterTrustScene : SceneBase<CharacterTrustScene>
{
    [Layout] readonly UniqueCharacterListView uniqueCharacterListView = null!;

    protected override void SceneStart()
    {
        DataHidingManager.CheckUpdateModel(uniqueCharacterListView.Refresh);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToCharacterTrust);
    }

    /// What has grown on a board is seen at once.
    public override void Unmask()
    {
        base.Unmask();
        uniqueCharacterListView.Refresh();
    }
}
