namespace Quorvin;

/// Collects what the log says while it lives.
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

    /// So far. Other threads may be writing more.
    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (lines) return [.. lines];
        }
    }

    public void Dispose() => Log.Write = before;
}
