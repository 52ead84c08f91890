using System.Text.Json;
using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Model;

/// What the player's team did in its newest matches, kept on this device.
public sealed class MatchResultStore
{
    const int MaxStoreCount = 100;
    const string StoreKey = "ResultLogStore";

    readonly List<ResultData> results = Load();

    public sealed class ResultData
    {
        public int GradeScore; // of the opponent
        public uint EventId; // 0 outside events
        public MatchCommon.MatchType Type;
        public List<RecordCalculator.Record> MatchRecords = [];
    }

    sealed class StoreData
    {
        public List<ResultData> results = [];
    }

    public int GetMatchResultCount() => results.Count;

    public void AddResult(ResultData result)
    {
        results.Add(result);
        results.RemoveRange(0, Math.Max(0, results.Count - MaxStoreCount));
        PrefUtil.SetString(StoreKey, GameJson.Write(new StoreData { results = results }));
        PrefUtil.Save();
    }

    public static void DeleteBackUpKit()
    {
        PrefUtil.DeleteKey(StoreKey);
        Context.ClearResultStore();
    }

    static List<ResultData> Load()
    {
        string text = PrefUtil.GetString(StoreKey);
        if (text == "") return [];
        try { return GameJson.Read<StoreData>(text)?.results ?? []; }
        catch (JsonException e)
        {
            Log.Error($"Wrong json 1, backupString: {text} ({e.Message})");
            DeleteBackUpKit();
            OkCancelDialog.Open(new()
            {
                title = Localize.I.Get("MatchResultLogDeleteTitle"),
                description = Localize.I.Get("MatchResultLogDeleteDetail"),
                okButton = OkCancelDialog.ButtonParameter.Ok() with { color = OkCancelDialog.ButtonColor.Yellow },
                cancelButton = null,
            });
            return [];
        }
    }
}
