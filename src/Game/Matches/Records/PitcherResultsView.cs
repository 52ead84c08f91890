/*
 * Lists the pitchers of the player's calculator who have pitched. Set has the credits judged,
 * filters the records and sets the row count; the handler from OnCreated then fills each row by
 * its index. Rows read the fields when they are shown, so both fields must be set before the
 * count.
 */
using Quorvin.Match.Data;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// The box score of the player's pitchers in one match, with the winning pitcher.
public sealed class PitcherResultsView : Component
{
    const int FiveInnings = 5;

    List<RecordCalculator.Record> records = [];
    RecordCalculator calculator = null!;

    [Layout] readonly ScrollListPool list = null!;

    protected override void OnCreated() => list.OnShow += (index, row) =>
    {
        var pitcher = records[index].TeamCharacter!;
        row.Get<PitcherRecordComponent>()!.Set(records[index], calculator.PlaceOf(pitcher), calculator.FormOf(pitcher), CreditOf(pitcher));
    };

    public void Set(MatchIndividualRecordDialog.Argument argument)
    {
        calculator = argument.RecordCalculator;
        // CreditOf reads the pitchers judged here. Five top innings or fewer count as a short
        // game; without a list of innings the comparison is false.
        calculator.JudgePitcherCreditAfterGame(fiveInningCalled: argument.InningScores.top?.Count <= FiveInnings);
        // Also drops records without a character, on which the row handler relies.
        records = [.. calculator.Records.Where(record => record is { InningsPitched.Count: > 0, TeamCharacter.Character: not null })];
        list.SetItemCount(records.Count);
    }

    PitcherRecordComponent.PitcherCreditType CreditOf(TeamCharacter pitcher) =>
        pitcher.id == calculator.WinPitcher?.id ? PitcherRecordComponent.PitcherCreditType.Win
        : pitcher.id == calculator.LosePitcher?.id ? PitcherRecordComponent.PitcherCreditType.Lose
        : pitcher.id == calculator.SavePitcher?.id ? PitcherRecordComponent.PitcherCreditType.Save
        : PitcherRecordComponent.PitcherCreditType.None;
}
