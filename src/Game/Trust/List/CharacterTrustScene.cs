namespace Quorvin.Scene;

/// How much each girl trusts the player. Her board opens above the list.
[TipsTag("common")]
[SceneManifest("CharacterTrust", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterTrustScene : SceneBase<CharacterTrustScene>
{
    [Layout] readonly UniqueCharacterListView uniqueCharacterListView = null!;
    [Layout] readonly Button deepenAllButton = null!;

    protected override void OnCreated() => deepenAllButton.OnOneClick(DeepenAll);

    protected override void SceneStart()
    {
        DataHidingManager.CheckUpdateModel(Refresh);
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
        deepenAllButton.Object.Active = PaidLevels().Any();
    }

    // New ranks take materials, so they are left to each girl's board.
    static IEnumerable<(int Girl, int Step)> PaidLevels() =>
        from girl in Master.CharacterProfile.PlayableCharacterProfiles
        let step = Player.CharacterProfiles.HighestPaidLevel(girl.id)
        where step != null
        select (girl.id, step.id);

    void DeepenAll()
    {
        List<ApiTask> growths = [.. PaidLevels().Select(paid => new TrustGrowTask(paid.Girl, paid.Step, rankUp: false))];
        int girls = growths.Count;
        NetworkManager.I.Connect(new(growths)
        {
            OnSuccess = () =>
            {
                Refresh();
                AudioManager.I.PlaySe(Sound.LevelUp);
                PassingNote.Show(Localize.I.Format("TrustDeepened", girls));
            },
        });
    }
}
