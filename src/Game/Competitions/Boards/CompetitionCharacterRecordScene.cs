/*
 * Shows the records of one tournament in three tabs: batters, pitchers and visiting schools.
 * ShowRecord gives both result views a new filter for CompetitionOnDisplay, initializes them and
 * sets the active tab again. CompetitionOnDisplay is worked out at each read from the player's
 * tournaments and the switch, so a turn of the switch only has to call ShowRecord.
 */
using Quorvin.Match.Records;

namespace Quorvin.Scene.Competition;

/// The results of the school and its players in a tournament, and the schools that came to play.
[TipsTag("common")]
[SceneManifest("CompetitionCharacterRecord", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CompetitionCharacterRecordScene : SceneBase<CompetitionCharacterRecordScene, bool>
{
    const string BatterSelectColumnKey = "RESULT_LOG_SELECT_COLUMN_COMPETITION", PitcherSelectColumnKey = "RESULT_LOG_SELECT_COLUMN_PITCHER_COMPETITION";

    [Layout] readonly BatterResultView batterResultView = null!;
    [Layout] readonly PitcherResultView pitcherResultView = null!;
    [Layout] readonly CompetitionMatchCountDisplay matchCountDisplay = null!;
    [Layout] readonly ToggleButton competitionSwitch = null!;
    [Layout] readonly TabController resultLogSwitch = null!;
    [Layout] readonly VisitorResultDetailView visitorResultDetailView = null!;

    /// The running tournament, or the last one.
    public Model.Competition? CompetitionOnDisplay => Player.Competition.CurrentCompetition is { Entered: true } current && !competitionSwitch.CheckStateSelf()
        ? current : Player.Competition.LastCompetition;

    protected override void OnCreated()
    {
        competitionSwitch.Set(_ => ShowRecord());
        (batterResultView.OverWriteColumnKey, pitcherResultView.OverWriteColumnKey) = (BatterSelectColumnKey, PitcherSelectColumnKey);
        resultLogSwitch.SetTabClickAction(0, () => batterResultView.ResetList());
        resultLogSwitch.SetTabClickAction(1, () => pitcherResultView.ResetList());
        // The id is read at the click, not here, so the tab follows the tournament that the switch
        // has selected by then.
        resultLogSwitch.SetTabClickAction(2, () => visitorResultDetailView.Show(CompetitionOnDisplay!.Id));
    }

    protected override void SceneStart(bool toVisitorView)
    {
        // The switch is reset before CompetitionOnDisplay is read, because a checked switch would
        // select the last tournament.
        competitionSwitch.SetState(false);
        // There is something to switch between only if the school has entered both tournaments.
        competitionSwitch.Object.Active = Player.Competition is { CurrentCompetition.Entered: true, LastCompetition.Entered: true };
        if (CompetitionOnDisplay == null) return;
        ShowRecord();
        resultLogSwitch.SetTab(toVisitorView ? 2 : 0);
    }

    /// <summary>
    /// Needs a tournament on display; SceneStart returns before this call when there is none.
    /// </summary>
    public void ShowRecord()
    {
        var competition = CompetitionOnDisplay!;
        // Both views get the same tournament id but a filter and a result store of their own; the
        // filters differ in IsPitcher.
        batterResultView.RecordFilterState = new CompetitionRecordFilterState { CompetitionResultStore = new(), CompetitionId = competition.Id };
        pitcherResultView.RecordFilterState = new CompetitionRecordFilterState
        {
            CompetitionResultStore = new(), CompetitionId = competition.Id, IsPitcher = true,
        };
        batterResultView.EmptyWords = pitcherResultView.EmptyWords = Localize.I.Get("MatchRecordsNone");
        matchCountDisplay.ShowMatchCount(competition);
        batterResultView.Init();
        pitcherResultView.Init();
        // Setting the tab that is already active is meant to run its action again, which also
        // brings the visitors up to date, as the two Init calls don't reach them.
        resultLogSwitch.SetTab(resultLogSwitch.GetActiveTabIndex());
    }
}
