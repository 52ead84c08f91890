/*
 * Keeps running batting totals per event in encrypted storage. Adding records loads the event's
 * total, merges them card by card and saves it again, so nothing stays in memory between calls.
 * CreatBackUpKitByEventId names the storage for loading, saving and deleting alike.
 */
using Quorvin.Match.Data;
using Quorvin.Utility;

namespace Quorvin.Model;

/// What each card has done at bat in each event, in a file of its own.
public static class TotalResultManagementMechanism
{
    public sealed class TotalResult
    {
        public uint EventId;
        public List<RecordCalculator.Record> Result = [];
    }

    /// <summary>
    /// DeleteAll finds files by the second name, so its pattern must change along with it.
    /// </summary>
    public static CryptedStore.BackUpKit CreatBackUpKitByEventId(uint eventId) => new($"EventResult{eventId}", $"EventResult.{eventId}");

    public static TotalResult LoadTotalResultByEventId(uint eventId) =>
        CryptedStore.LoadBackup<TotalResult>(CreatBackUpKitByEventId(eventId)) ?? new() { EventId = eventId };

    public static void DeleteAll()
    {
        // The id is read back from the extension: EventResult.12 gives 12, while EventResult.tmp
        // is passed over.
        foreach (string file in Directory.GetFiles(DataFolder.Root, "EventResult.*"))
            if (uint.TryParse(Path.GetExtension(file).AsSpan(1), out uint eventId)) CryptedStore.DeleteBackup(CreatBackUpKitByEventId(eventId));
    }

    /// The first record of a card is taken over whole, of the later ones only the batting counts.
    public static void AddScoreToTotalResultByEventId(uint eventId, List<RecordCalculator.Record> records)
    {
        var total = LoadTotalResultByEventId(eventId);
        // Cards are matched by id. A card that occurs twice in the list is summed too, since its
        // first record is already in the total by then.
        foreach (var record in records)
            if (total.Result.Find(known => known.TeamCharacter?.id == record.TeamCharacter?.id) is { } sum) AddBatting(sum, record);
            else total.Result.Add(record);
        CryptedStore.SaveBackup(total, CreatBackUpKitByEventId(eventId));
    }

    static void AddBatting(RecordCalculator.Record sum, RecordCalculator.Record record)
    {
        sum.PlateAppearances += record.PlateAppearances;
        sum.TotalBases += record.TotalBases;
        sum.Hits += record.Hits;
        sum.HomeRun += record.HomeRun;
        sum.Rbi += record.Rbi;
        sum.StruckOut += record.StruckOut;
        sum.FourBall += record.FourBall;
        sum.BaseSteal += record.BaseSteal;
        sum.SacrificeFly += record.SacrificeFly;
    }
}
