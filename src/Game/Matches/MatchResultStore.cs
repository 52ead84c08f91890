using System.Text.Json;
using System.Text.RegularExpressions;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Records;

namespace Quorvin.Model;

/// What the player's team did in its newest matches, kept on this device. Ranges of grades include both ends.
public sealed partial class MatchResultStore
{
    public const int MaxStoreCount = 100;

    const string StoreKey = "ResultLogStore";

    List<ResultData>? results = Load(); // oldest first; null before the first match
    (int Lower, int Upper, ResultData[] Results)? lastRange;

    public sealed class ResultData
    {
        public int GradeScore; // the opponent's
        public uint EventId; // 0 outside events.
        public MatchCommon.MatchType Type;
        public List<RecordCalculator.Record> MatchRecords = [];

        public bool IsMatchType(FilterSetting.MatchType filterType) => MatchModes.Find(Type)?.ListedAs(EventId) == filterType;
    }

    sealed class StoreData
    {
        public List<ResultData> results = [];
    }

    public bool IsBackupData() => results is { Count: > 0 };
    public int GetMatchResultCount() => results?.Count ?? 0;
    public int GetMaxGradeScore() => results?.Select(result => result.GradeScore).DefaultIfEmpty().Max() ?? 0;

    public IReadOnlyList<ResultData>? GetRangeResults(int lower, int upper)
    {
        if (results == null) return null;
        if (lastRange is not { } range || range.Lower != lower || range.Upper != upper)
            lastRange = range = (lower, upper, [.. results.Where(result => lower <= result.GradeScore && result.GradeScore <= upper)]);
        return range.Results;
    }

    /// She played in none of these matches, not even with another card, and has joined since the first of them: newer cards have
    /// higher ids.
    public bool IsFirstMatchOf(ulong girl)
    {
        if (results is not [{ MatchRecords: { Count: > 0 } first }, ..] || first.Exists(member => IdOf(member) >= girl)) return false;
        HashSet<ulong> cards = [girl];
        if (Player.Character.GetCharacterById(girl) is { } card)
            cards.UnionWith(Player.Character.GetCharactersByProfileId(card.CharacterProfileId).Select(other => other.id));
        return !results.Exists(match => match.MatchRecords.Exists(member => cards.Contains(IdOf(member))));
    }

    static ulong IdOf(RecordCalculator.Record member) => member.TeamCharacter?.id ?? 0;

    /// The sum of all that a card has done in these matches.
    public static RecordCalculator.Record CharacterRecordSum(Character character, IEnumerable<ResultData>? results) =>
        RecordCalculator.Record.SumOf(character.id, results?.Select(result => result.MatchRecords) ?? []);

    /// Writes the whole log, which takes as long as a frame, so don't call it while something moves.
    public void AddResult(ResultData result)
    {
        results ??= [];
        results.Add(result);
        results.RemoveRange(0, Math.Max(0, results.Count - MaxStoreCount));
        lastRange = null;
        PrefUtil.SetString(StoreKey, GameJson.Write(new StoreData { results = results }));
        PrefUtil.Save();
    }

    public void DeletedBackUp()
    {
        if (results == null) return;
        DeleteBackUpKit();
        (results, lastRange) = ([], null);
    }

    public static void DeleteBackUpKit()
    {
        PrefUtil.DeleteKey(StoreKey);
        Context.ClearResultStore();
    }

    /// Kinds of match that no longer exist become "Default". Otherwise they would be read as the first kind.
    public static string MigrateBackup(string text) => StoredType.Replace(text, type =>
        EnumNames.Read(type.Groups["matchtype"].Value, MatchCommon.MatchType.Default) == MatchCommon.MatchType.Default ? "\"Type\":\"Default\"" : type.Value);

    [GeneratedRegex("\"Type\":\"(?<matchtype>.+?)\"")]
    private static partial Regex StoredType { get; }

    static List<ResultData>? Load()
    {
        string text = PrefUtil.GetString(StoreKey);
        if (text == "") return null;
        try { return GameJson.Read<StoreData>(MigrateBackup(text))?.results; }
        catch (JsonException e)
        {
            Log.Error($"The log of results can't be read: {e.Message}");
            DeleteBackUpKit();
            OkCancelDialog.Open(new()
            {
                title = Localize.I.Get("MatchResultLogDeleteTitle"),
                description = Localize.I.Get("MatchResultLogDeleteDetail"),
                okButton = OkCancelDialog.ButtonParameter.Ok() with { color = OkCancelDialog.ButtonColor.Yellow },
                cancelButton = null,
            });
            return null;
        }
    }
}
