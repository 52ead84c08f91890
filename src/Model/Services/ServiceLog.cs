using System.Globalization;

namespace Quorvin;

/// Writes everything that would be sent to external services to a file on this machine.
public static class ServiceLog
{
    const long LongestFile = 1 << 20;

    static readonly Lock Writing = new();
    static Task last = Task.CompletedTask;

    public static void Write(string service, string line)
    {
        string path = DataFolder.Of("services.log");
        string entry = string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:O} {service}: {line}\n");
        lock (Writing) last = last.ContinueWith(_ => Append(path, entry), TaskScheduler.Default);
    }

    static void Append(string path, string entry)
    {
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > LongestFile }) File.Move(path, $"{path}.old", true);
            File.AppendAllText(path, entry);
        }
        catch (IOException) { }     // a missing line doesn't matter, and logging the error would only cause the next one
    }
}
