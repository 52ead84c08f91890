using Quorvin.Match.Data;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// What the player's batters have done in a match.
public sealed class BatterResultsView : Component
{
    List<RecordCalculator.Record> records = [];
    MatchIndividualRecordDialog.Argument argument = null!;

    [Layout] readonly ScrollListPool list = null!;

    protected override void OnCreated() => list.OnShow += (index, row) =>
    {
        var (record, shown) = (records[index], row.Get<BatterRecordComponent>()!);
        bool victory = argument.Mode == MatchIndividualRecordDialog.ShowMode.Victory;
        shown.Set(record, argument.RecordCalculator.PlaceOf(record.TeamCharacter!), victory && argument.RecordCalculator.IsHeroine(record.TeamCharacter!));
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
