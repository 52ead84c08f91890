using System.Diagnostics;

namespace Quorvin.Manager;

/// Measures how long named pieces of work take, for developers.
public sealed class MeasurementManager : PersistentSingleton<MeasurementManager>
{
    readonly Dictionary<string, (string Comment, long Start)> records = [];

    /// Does nothing in release builds.
    public void StartMeasurement(string name, string comment = "")
    {
        if (!GameDefine.isDebugBuild) return;
        StopMeasurement(name);
        records[name] = (comment, Stopwatch.GetTimestamp());
    }

    public void StopMeasurement(string name)
    {
        if (records.Remove(name, out var record))
            Log.Info($"{name}{(record.Comment == "" ? "" : $" ({record.Comment})")} total: {Stopwatch.GetElapsedTime(record.Start).TotalMilliseconds:0} msec");
    }
}
