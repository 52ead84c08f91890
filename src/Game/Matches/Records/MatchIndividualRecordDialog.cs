/*
 * Fills the dialog by handing each child view its share of one argument. Show passes the whole
 * argument to the batter and pitcher views, only the runs by inning to the score board, and one
 * calculator to each of the two bat result views. Nothing is computed or kept here, so a new part
 * of the dialog needs its own call in Show.
 */
using Quorvin.Dialog.MatchIndividualRecord;
using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// The box score of the last match.
public sealed class MatchIndividualRecordDialog : DialogBase<MatchIndividualRecordDialog, MatchIndividualRecordDialog.Argument>
{
    public enum ShowMode { Victory, Lose, Total }

    public sealed record Argument(RecordCalculator RecordCalculator, RecordCalculator EnemyCalculator, ShowMode Mode, MatchInningScore InningScores);

    [Layout] readonly BatterResultsView batterResultsView = null!;
    [Layout] readonly PitcherResultsView pitcherResultsView = null!;
    [Layout] readonly BatResultsView playerBatResultsView = null!, enemyBatResultsView = null!;
    [Layout] readonly ScoreBoardController scoreBoardController = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        batterResultsView.Set(argument);
        pitcherResultsView.Set(argument);
        scoreBoardController.SetScore(argument.InningScores);
        playerBatResultsView.Set(argument.RecordCalculator);
        enemyBatResultsView.Set(argument.EnemyCalculator);
    }
}
