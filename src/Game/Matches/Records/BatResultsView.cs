/*
 * Lists the batters of one side with their at-bats. Set sorts the records and finds the widest
 * row; the OnShow handler then fills a row by its index in records. The handler reads all three
 * fields, so Set assigns them before it gives the list its count.
 */
using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// All at-bats of one side, one row for each batter. Substitutes are listed below the players they replaced.
public sealed class BatResultsView : Component
{
    List<RecordCalculator.BatRecord> records = [];
    RecordCalculator calculator = null!;
    int maxCount;

    [Layout] readonly ScrollListPool list = null!;

    protected override void OnCreated() => list.OnShow += (index, row) =>
    {
        var batter = records[index].TeamCharacter;
        var team = calculator.IsPlayerRecord ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam;
        // A rival's batter, or one without a Character, is looked up in her team by ID instead.
        var card = calculator.IsPlayerRecord ? batter.Character : null;
        row.Get<BatRecordComponent>()!.Set(records[index], calculator.PlaceOf(batter), card ?? team?.GetMember(batter.id)?.PlayerCharacter,
            enemy: !calculator.IsPlayerRecord, maxCount);
    };

    public void Set(RecordCalculator calculator)
    {
        this.calculator = calculator;
        // Sorts by each batter's first real at-bat. A substitute who first bats fourth in inning 7
        // thus follows the starter who did so in inning 1. Batters without an at-bat have null
        // keys and come first.
        records = [.. calculator.BatRecords.Select(record => (Record: record, First: record.BatResults.Find(result => result.AtBat != null)?.AtBat))
            .OrderBy(batter => batter.First?.BattingOrder).ThenBy(batter => batter.First?.InningNumber).Select(batter => batter.Record)];
        // Max would throw on an empty list, so DefaultIfEmpty supplies a 0.
        maxCount = records.Select(record => record.BatResults.Count).DefaultIfEmpty().Max();
        list.SetItemCount(records.Count);
    }
}
