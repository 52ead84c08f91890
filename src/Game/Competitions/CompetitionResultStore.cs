using System.Text.Json;
using Quorvin.Match.Data;

namespace Quorvin.Model;

/// What each card of the player has done in each tournament, kept on this device.
public sealed class CompetitionResultStore
{
    const string StoreKey = "CompetitionResultLogStore";

    readonly List<CompetitionResultData> results = Load();

    public sealed class CompetitionResultData
    {
        public int CompetitionId;
        public List<RecordCalculator.Record> MatchRecords = [];
    }

    sealed class StoreData
    {
        public List<CompetitionResultData> results = [];
    }

    public List<CompetitionResultData> GetResultWithId(int competitionId) => results.FindAll(result => result.CompetitionId == competitionId);

    /// Adds a match to the sums of its tournament.
    public void AddResult(CompetitionResultData result)
    {
        var sums = results.Find(known => known.CompetitionId == result.CompetitionId);
        if (sums == null) results.Add(sums = new() { CompetitionId = result.CompetitionId });
        foreach (var record in result.MatchRecords)
        {
            var sum = sums.MatchRecords.Find(known => known.TeamCharacter?.id == record.TeamCharacter?.id);
            if (sum == null) sums.MatchRecords.Add(sum = new() { TeamCharacter = record.TeamCharacter, GetOutInInnings = [] });
            sum.AddRecordValue(record);
        }
        Save();
    }

    public void ClearOldRecord(ICollection<int> availableCompetitionIds)
    {
        if (results.RemoveAll(result => !availableCompetitionIds.Contains(result.CompetitionId)) > 0) Save();
    }

    void Save()
    {
        PrefUtil.SetString(StoreKey, GameJson.Write(new StoreData { results = results }));
        PrefUtil.Save();
    }

    static List<CompetitionResultData> Load()
    {
        string text = PrefUtil.GetString(StoreKey);
        try { return text == "" ? [] : GameJson.Read<StoreData>(text)?.results ?? []; }
        catch (JsonException e)
        {
            Log.Error($"The records of the tournaments can't be read: {e.Message}");
            return [];
        }
    }
}
