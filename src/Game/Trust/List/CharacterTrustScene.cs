namespace Quorvin.Scene;

/// How much each girl trusts the player. Her board opens above the list.
[TipsTag("common")]
[SceneManifest("CharacterTrust", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterTrustScene : SceneBase<CharacterTrustScene, CharacterTrustScene.Argument>
{
    public sealed class Argument
    {
        /// The player has come to deepen everybody's trust.
        public bool deepens;
    }

    [Layout] readonly UniqueCharacterListView uniqueCharacterListView = null!;
    [Layout] readonly Button deepenAllButton = null!;
    [Layout] readonly Text deepenAllLabel = null!;

    protected override void OnCreated() => deepenAllButton.OnOneClick(() => TrustDeepening.DeepenAll(Refresh));

    protected override void SceneStart(Argument? argument)
    {
        DataHidingManager.CheckUpdateModel(() =>
        {
            Refresh();
            if (argument?.deepens == true) TrustDeepening.DeepenAll(Refresh);
            argument?.deepens = false;      // not on the way back
        });
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToCharacterTrust);
    }

    /// What has grown on a board is seen at once.
    public override void Unmask()
    {
        base.Unmask();
        Refresh();
    }

    void Refresh()
    {
        uniqueCharacterListView.Refresh();
        var trust = Player.CharacterProfiles;
        var (girls, gain, learners) = (trust.PaidSteps.Count, trust.GainByDeepening, trust.Learners.Count());
        deepenAllButton.Object.Active = girls + learners > 0;
        deepenAllLabel.Value = Localize.I.Format((girls > 0, gain > 0) switch
        {
            (true, true) => "TrustDeepenAllStronger",
            (true, false) => "TrustDeepenAll",
            (false, true) => "TrustLearnAllStronger",
            _ => "TrustLearnAll",
        }, girls, gain, learners);
    }
}
