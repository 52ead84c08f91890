namespace Quorvin.Scene;

/// Lists how much each girl trusts the player. Trust boards open above the list.
[TipsTag("common")]
[SceneManifest("CharacterTrust", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterTrustScene : SceneBase<CharacterTrustScene, CharacterTrustScene.Argument>
{
    public sealed class Argument
    {
        /// The player wants to raise the trust of all girls.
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
            argument?.deepens = false;      // doesn't repeat when the player comes back
        });
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToCharacterTrust);
    }

    /// Shows changes from a board at once.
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
