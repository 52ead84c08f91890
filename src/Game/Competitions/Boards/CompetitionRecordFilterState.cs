/*
 * Asks the result store for a character's sum in the tournament CompetitionId. Without a store or
 * a sum, the record is a new one.
 */
using Quorvin.Match.Data;

namespace Quorvin.Match.Records;

/// All matches of one tournament.
public sealed class CompetitionRecordFilterState : RecordFilterState
{
    public int CompetitionId { get; set; }
    public CompetitionResultStore? CompetitionResultStore { get; set; }

    public override RecordCalculator.Record GetSumRecord(Character target) => CompetitionResultStore?.CharacterRecordSum(target, CompetitionId) ?? new();
}
