using Quorvin.TownMap;

namespace Quorvin.Skit;

/// The skits that the player can read again during an errand.
public static class SkitLogStore
{
    const string PrefsPrimaryKey = "SKIT_LOG";

    /// The maximum number of errands.
    const int MaxStore = 5;

    public sealed class SkitLog
    {
        public int id;
        public string title = ""; // the title of the errand
        public string spotName = "";
        public TimePeriod timePeriod;
        public List<int> selectedOptions = [];
    }

    public sealed class SkitAllLog
    {
        public List<SkitLog> logs = []; // the oldest first
    }

    public static List<SkitLog> GetAllLog() => GameJson.ReadStored<SkitAllLog>(PrefsPrimaryKey, PrefUtil.GetString(PrefsPrimaryKey)).logs;

    public static void Add(SkitLog log)
    {
        List<SkitLog> logs = [.. GetAllLog(), log];
        string oldest = logs[0].title;
        if (logs.DistinctBy(other => other.title).Count() > MaxStore) logs.RemoveAll(other => other.title == oldest);
        Store(logs);
    }

    /// Removes those of all other errands.
    public static List<SkitLog> GetAllLogByQuestTitle(string title)
    {
        var logs = GetAllLog();
        if (logs.RemoveAll(log => log.title != title) > 0) Store(logs);
        return logs;
    }

    public static void Clear() => PrefUtil.DeleteKey(PrefsPrimaryKey);

    static void Store(List<SkitLog> logs) => PrefUtil.SetString(PrefsPrimaryKey, GameJson.Write(new SkitAllLog { logs = logs }));
}
