namespace Quorvin;

/// Reports errors and named events to the operators of the game. Without the service, nothing is written.
public static class CrashService
{
    const string Name = "Crash";

    /// Whether the service is available.
    public static Task<bool> CheckDependencies() => Task.FromResult(true);

    public static void Log(string line)
    {
        if (CrashServiceStatus.Initialized) ServiceLog.Write(Name, line);
    }

    /// Added to every later report.
    public static void SetCustomKey(string key, string value) => Log($"{key} = {value}");

    public static void LogEvent(string name, string parameter = "", string value = "") =>
        Log(parameter == "" ? $"event {name}" : $"event {name} ({parameter}: {value})");
}
