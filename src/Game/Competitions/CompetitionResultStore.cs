/*
 * Keeps running totals with one entry per tournament and, within it, one record per card. They are
 * loaded from the device's preferences when the store is created, and all questions are answered
 * from memory. AddResult and ClearOldRecord change the list and write it back as a whole.
 */
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Model;

/// What each of the player's cards has achieved in each tournament. Saved on this device.
public sealed class CompetitionResultStore
{
    const string StoreKey = "CompetitionResultLogStore";
    /// <summary>
    /// The limit itself isn't enough: a pitcher needs at least 11 full innings to be rated by ERA.
    /// </summary>
    const int FewInnings = 10;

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

    /// <summary>
    /// The list is new but its entries are the store's own, so changing them changes the totals.
    /// </summary>
    public List<CompetitionResultData> GetResultWithId(int competitionId) => results.FindAll(result => result.CompetitionId == competitionId);

    public bool HasPlayed(ulong girl) => results.Exists(result => result.MatchRecords.Exists(record => record.TeamCharacter?.id == girl));

    public RecordCalculator.Record CharacterRecordSum(Character character, int competitionId) =>
        RecordCalculator.Record.SumOf(character.id, GetResultWithId(competitionId).Select(result => result.MatchRecords));

    /// The best card in a category so far. In a tie, the first to get there.
    public Master.Character? SelectSpotlightCharacter(int competitionId, ClassUpExtraAnimationController.CharacterTitleType type)
    {
        // An unknown tournament counts as one without records, so each category then gives null.
        var records = results.Find(result => result.CompetitionId == competitionId)?.MatchRecords ?? [];
        var best = type switch
        {
            ClassUpExtraAnimationController.CharacterTitleType.Hit => Most(record => record.Hits),
            ClassUpExtraAnimationController.CharacterTitleType.HomeRun => Most(record => record.HomeRun),
            ClassUpExtraAnimationController.CharacterTitleType.Rbi => Most(record => record.Rbi),
            ClassUpExtraAnimationController.CharacterTitleType.StrikeOut => Most(record => record.Strikeouts),
            ClassUpExtraAnimationController.CharacterTitleType.Era =>
                records.Where(record => record.FullPitchedInningCount > FewInnings).MinBy(record => record.ERA),
            _ => null,
        };
        return best?.TeamCharacter?.Character?.CharacterMaster;

        // Cards with a count of 0 are left out. If nobody has hit a home run, there is no best
        // card rather than a random one with none.
        RecordCalculator.Record? Most(Func<RecordCalculator.Record, int> count) => records.Where(record => count(record) > 0).MaxBy(count);
    }

    /// Adds a match to the totals of its tournament.
    public void AddResult(CompetitionResultData result)
    {
        var sums = results.Find(known => known.CompetitionId == result.CompetitionId);
        if (sums == null) results.Add(sums = new() { CompetitionId = result.CompetitionId });
        foreach (var record in result.MatchRecords)
        {
            // Cards are matched by the id of the player's own card. Records without a
            // TeamCharacter all fall into one common sum.
            var sum = sums.MatchRecords.Find(known => known.TeamCharacter?.id == record.TeamCharacter?.id);
            if (sum == null) sums.MatchRecords.Add(sum = new() { TeamCharacter = record.TeamCharacter });
            sum.AddRecordValue(record);
            // Folded after each match, so the saved list keeps its fixed length however many
            // matches are added.
            sum.GetOutInInnings = SumOfInnings(sum.GetOutInInnings);
        }
        Save();
    }

    public void ClearOldRecord(ICollection<int> availableCompetitionIds)
    {
        // Saves only if something was removed. An empty collection removes everything.
        if (results.RemoveAll(result => !availableCompetitionIds.Contains(result.CompetitionId)) > 0) Save();
    }

    /// <summary>
    /// Deletes only what is saved. A store that is already loaded keeps its totals and writes them
    /// again at its next save.
    /// </summary>
    public static void DeleteBackUp() => PrefUtil.DeleteKey(StoreKey);

    /// Keeps only totals, because nine numbers per match would add up.
    static List<int> SumOfInnings(List<int> outs)
    {
        var sums = new int[MatchCommon.InningMax];
        // Entries at the same inning of different matches are added up. With nine innings, the
        // entries 0, 9 and 18 all go to the first one. This holds only if each match before the
        // last fills all its innings. An empty list gives zeros.
        for (int i = 0; i < outs.Count; i++) sums[i % sums.Length] += outs[i];
        return [.. sums];
    }

    void Save()
    {
        PrefUtil.SetString(StoreKey, GameJson.Write(new StoreData { results = results }));
        PrefUtil.Save();
    }

    static List<CompetitionResultData> Load() => GameJson.ReadStored<StoreData>(StoreKey, PrefUtil.GetString(StoreKey)).results;
}
