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
    public static void Log(string msg, string msgColor)
    {
        if (GameDefine.isDebugBuild) Engine.Log.Info($"<color={msgColor}>(●) </color>{msg}");
    }

    public static void LogWarning(string msg, string msgColor) => Engine.Log.Warning($"<color={msgColor}>(▲) </color>{Placed(msg)}");
    public static void LogError(string msg, string msgColor) => Engine.Log.Error($"<color={msgColor}>(✖) </color>{Placed(msg)}");

    internal static string Placed(string msg) => Place == "" ? msg : $"{msg} ({Place})";

    public static void InitStatistics() => (taps.Value, startDateTime.Value) = (0, TimeManager.Now);
    public static void CountUpTapping() => taps.Value++;

    public static void ShowStatistics()
    {
        if (!GameDefine.isDebugBuild) return;
        var (line, now) = (new string('=', 62), TimeManager.Now);
        double seconds = Math.Round((now - startDateTime.Value).TotalSeconds, 1, MidpointRounding.AwayFromZero);
        Engine.Log.Info($"<color=green>{line}\n開始: {startDateTime.Value:HH時mm分ss秒}\n終了: {now:HH時mm分ss秒}\n経過: {seconds}秒\ntap: {inputCount}回\n{line}</color>");
    }
}
