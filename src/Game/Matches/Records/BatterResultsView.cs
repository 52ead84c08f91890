/*
 * Lists the batters who came to the plate, in batting order. Set filters and sorts the records,
 * and the OnShow handler fills each row from them, with the argument's mode deciding on the
 * heroine icon and the numbering.
 */
using Quorvin.Match.Data;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// The box score of the player's batters in one match.
public sealed class BatterResultsView : Component
{
    List<RecordCalculator.Record> records = [];
    MatchIndividualRecordDialog.Argument argument = null!;

    [Layout] readonly ScrollListPool list = null!;

    protected override void OnCreated() => list.OnShow += (index, row) =>
    {
        var (record, shown, calculator) = (records[index], row.Get<BatterRecordComponent>()!, argument.RecordCalculator);
        // Can't be null here, because Set keeps only records whose TeamCharacter has a Character.
        var batter = record.TeamCharacter!;
        bool victory = argument.Mode == MatchIndividualRecordDialog.ShowMode.Victory;
        shown.Set(record, calculator.PlaceOf(batter), calculator.FormOf(batter), victory && calculator.IsHeroine(batter));
        // In the Total mode the rows are numbered from 1 instead of showing the batting order.
        // This has to follow Set, which would overwrite the number.
        if (argument.Mode == MatchIndividualRecordDialog.ShowMode.Total) shown.OverWriteIndex(index + 1);
    };

    public void Set(MatchIndividualRecordDialog.Argument argument)
    {
        this.argument = argument;
        records = [.. argument.RecordCalculator.Records.Where(record => record is { PlateAppearances: > 0, TeamCharacter.Character: not null })
            .OrderBy(record => record.TeamCharacter!.battingOrder)];
        list.SetItemCount(records.Count);
    }
}
