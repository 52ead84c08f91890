namespace Quorvin.Manager;

public sealed class MeasurementManager : PersistentSingleton<MeasurementManager>
{
    readonly Dictionary<string, (double Start, string Comment)> records = [];

    public void StartMeasurement(string name, string comment = "") => records[name] = (World.RealTime, comment);

    public void StopMeasurement(string name)
    {
        if (records.Remove(name, out var record)) Log.Info($"{name} ({record.Comment}) total: {(World.RealTime - record.Start) * 1000:0} msec");
    }
}
