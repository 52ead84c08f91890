namespace Quorvin.Scene.Competition;

/// The tournament's main screen. Schools that haven't entered yet choose a region first.
[TipsTag("common")]
[SceneManifest("CompetitionTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CompetitionTopScene : SceneBase<CompetitionTopScene, Model.Competition>
{
    [Layout] readonly CompetitionTopBaseView baseView = null!;
    [Layout] readonly CompetitionEntryView entryView = null!;
    [Layout] readonly CompetitionBgSelector bgSelector = null!;

    /// The data has changed on the server: the screen restarts with the new data.
    public static void SceneStartWithForceUpdateCompetition()
    {
        Player.Competition.CacheReset();
        ChangeScene();
    }

    /// Without a current tournament, the results of the last one are shown, if the school took part.
    protected override void SceneStart(Model.Competition? competition)
    {
        if (competition != null) Begin(competition);
        else NetworkManager.I.Connect(new(new CompetitionTask())
        {
            // A new month may have begun since the last request.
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

    // The back button of the next screen leads home, not here again.
    static void GoBack() =>
        OrivelleStairTopSceneProxy.ChangeScene(new() { rootViewMode = OrivelleStairTopScene.RootViewMode.Competition, competitionArgument = new() },
            SceneOption.ForceClearHistory);
}
