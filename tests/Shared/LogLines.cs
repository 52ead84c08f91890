namespace Quorvin;

/// Collects the lines of the log until it is disposed.
sealed class LogLines : IDisposable
{
    readonly Action<LogLevel, string> before = Log.Write;
    readonly List<string> lines = [];

    public LogLines(LogLevel least = LogLevel.Info)
    {
        Log.Least = least;
        Log.Write = (_, line) =>
        {
            lock (lines) lines.Add(line);
        };
    }

    /// The lines so far. Other threads may add more.
    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (lines) return [.. lines];
        }
    }

    public void Dispose() => Log.Write = before;
}
