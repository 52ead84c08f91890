namespace Quorvin;

/// Error lines and named events for those who look after the game. Where it can't work, nothing is written.
public static class CrashService
{
    const string Name = "Crash";

    /// Whether the service can work here.
    public static Task<bool> CheckDependencies() => Task.FromResult(true);

    public static void Log(string line)
    {
        if (CrashServiceStatus.Initialized) ServiceLog.Write(Name, line);
    }

    /// Goes along with every later line.
    public static void SetCustomKey(string key, string value) => Log($"{key} = {value}");

    public static void LogEvent(string name, string parameter = "", string value = "") =>
        Log(parameter == "" ? $"event {name}" : $"event {name} ({parameter}: {value})");
}
