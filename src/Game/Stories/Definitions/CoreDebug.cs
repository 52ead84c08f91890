namespace Quorvin.Dirarorev;

/// The log of the drama engine for developers. Script errors include the line.
public static class CoreDebug
{
    static readonly PerWorld<DateTime> startDateTime = new(() => default);
    static readonly PerWorld<int> Taps = new(() => 0);

    /// The script and the line of the current step.
    internal static string Place { get; set; } = "";

    /// The number of taps that led to the next line.
    public static int inputCount => Taps.Value;

    // A drama has hundreds of steps, so they are logged only for developers.
    public static void Log(string msg)
    {
        if (GameDefine.isDebugBuild) Engine.Log.Info(msg);
    }

    public static void LogWarning(string msg) => Engine.Log.Warning(Placed(msg));
    public static void LogError(string msg) => Engine.Log.Error(Placed(msg));

    internal static string Placed(string msg) => Place == "" ? msg : $"{msg} ({Place})";

    public static void InitStatistics() => (Taps.Value, startDateTime.Value) = (0, TimeManager.Now);
    public static void CountUpTapping() => Taps.Value++;

    public static void ShowStatistics()
    {
        if (!GameDefine.isDebugBuild) return;
        Engine.Log.Info($"The drama took {(TimeManager.Now - startDateTime.Value).TotalSeconds:0.0} s and {inputCount} taps");
    }
}
