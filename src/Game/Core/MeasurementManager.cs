using System.Diagnostics;
using System.Globalization;

namespace Quorvin.Manager;

/// Times stretches of work by name, for developers.
public sealed class MeasurementManager : PersistentSingleton<MeasurementManager>
{
    const int MaxDisplayLogCount = 5;

    readonly Dictionary<string, Record> records = [];
    readonly Queue<string> lines = [];

    /// Does nothing in a game for players.
    public void StartMeasurement(string name, string comment = "")
    {
        if (!GameDefine.isDebugBuild) return;
        StopMeasurement(name);
        records[name] = new(name, comment);
    }

    public void StopMeasurement(string name)
    {
        if (records.Remove(name, out var record)) Add(record);
    }

    void Add(Record record)
    {
        if (lines.Count == MaxDisplayLogCount) lines.Dequeue();
        lines.Enqueue($"{record}");
        Log.Info($"{record}");
    }

    sealed class Record(string name, string comment)
    {
        readonly long start = Stopwatch.GetTimestamp();
        readonly List<(string Name, double At)> laps = [];

        double Elapsed => Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        public override string ToString()
        {
            var parts = laps.Select((lap, i) => string.Create(CultureInfo.InvariantCulture, $"{lap.Name}: {lap.At - (i == 0 ? 0 : laps[i - 1].At):0} msec"));
            string about = comment == "" ? "" : $" ({comment})", between = laps.Count == 0 ? "" : $" ({string.Join(", ", parts)})";
            return string.Create(CultureInfo.InvariantCulture, $"{name}{about} total: {Elapsed:0} msec{between}");
        }
    }
}
