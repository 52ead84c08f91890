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

    public IReadOnlyList<string> Lines => lines;

    public void Dispose() => Log.Write = before;
}
