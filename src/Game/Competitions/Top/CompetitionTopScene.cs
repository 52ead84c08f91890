namespace Quorvin.Scene.Competition;

/// The tournament's home. Whoever hasn't entered yet chooses a region first.
[TipsTag("common")]
[SceneManifest("CompetitionTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CompetitionTopScene : SceneBase<CompetitionTopScene, Model.Competition>
{
    [Layout] readonly CompetitionTopBaseView baseView = null!;
    [Layout] readonly CompetitionEntryView entryView = null!;
    [Layout] readonly CompetitionBgSelector bgSelector = null!;

    /// Something has changed on the server: the screen begins anew with what is true now.
    public static void SceneStartWithForceUpdateCompetition()
    {
        Player.Competition.CacheReset();
        ChangeScene();
    }

    /// Without a tournament the last one has something to tell, if the school was in it.
    protected override void SceneStart(Model.Competition? competition)
    {
        if (competition != null) Begin(competition);
        else NetworkManager.I.Connect(new(new CompetitionTask())
        {
            // A new month may have begun since anybody asked.
            OnSuccess = () => Begin(Player.Competition.CurrentCompetition ?? (Player.Competition.LastCompetition is { Entered: true } last ? last : null)),
        });
    }

    void Begin(Model.Competition? competition)
    {
        if (competition == null) GoBack();
        else if (competition is { InHolding: true, Entered: false })
        {
            entryView.Show(competition);
            bgSelector.SetBg(competition);
        }
        else NetworkManager.I.Connect(new(new CompetitionTask(), new CurrentCompetitionTask(competition.Id), new CompetitionPitcherStatusTask())
        {
            OnSuccess = () =>
            {
                baseView.Show(competition);
                bgSelector.SetBg(competition);
            },
        });
    }

    public override void SceneBackKeyDelegate()
    {
        if (!baseView.IsBusy && !baseView.TryClosePyramid()) SceneManager.I.GoBack(GoBack);
    }

    // The way back from there leads home, not here again.
    static void GoBack() =>
        OrivelleStairTopSceneProxy.ChangeScene(new() { rootViewMode = OrivelleStairTopScene.RootViewMode.Competition, competitionArgument = new() },
            SceneOption.ForceClearHistory);
}
