using System.Globalization;

namespace Quorvin;

/// What outside services would be told. It stays in a file on this machine.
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
        catch (IOException) { }     // nobody misses a line, and an error line here would come back as the next one
    }
}
