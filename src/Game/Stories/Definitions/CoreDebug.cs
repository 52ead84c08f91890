namespace Quorvin.Dirarorev;

/// What the drama engine tells developers. Mistakes of a script name its line.
public static class CoreDebug
{
    static readonly PerWorld<DateTime> startDateTime = new(() => default);
    static readonly PerWorld<int> taps = new(() => 0);

    /// The script and line of the step that runs.
    internal static string Place { get; set; } = "";

    /// Taps that went on to the next line.
    public static int inputCount => taps.Value;

    // A drama has hundreds of steps: only developers want to see each of them.
    public static void Log(string msg)
    {
        if (GameDefine.isDebugBuild) Engine.Log.Info(msg);
    }

    public static void LogWarning(string msg) => Engine.Log.Warning(Placed(msg));
    public static void LogError(string msg) => Engine.Log.Error(Placed(msg));

    internal static string Placed(string msg) => Place == "" ? msg : $"{msg} ({Place})";

    public static void InitStatistics() => (taps.Value, startDateTime.Value) = (0, TimeManager.Now);
    public static void CountUpTapping() => taps.Value++;

    public static void ShowStatistics()
    {
        if (!GameDefine.isDebugBuild) return;
        Engine.Log.Info($"The drama took {(TimeManager.Now - startDateTime.Value).TotalSeconds:0.0} s and {inputCount} taps");
    }
}
