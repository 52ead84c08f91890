using System.Collections.Concurrent;
using System.Globalization;

namespace Quorvin.Engine;

public enum LogLevel { Info, Warning, Error }

/// One line for each event that may be interesting later. Lines go to the console until the program sets another target.
public static class Log
{
    static readonly ConcurrentDictionary<string, bool> Said = [];
    static readonly PerWorld<LogLevel> LeastWritten = new(() => LogLevel.Info);

    /// Lines below this level are dropped.
    public static LogLevel Least
    {
        get => LeastWritten.Value;
        set => LeastWritten.Value = value;
    }

    /// Receives every line, from any thread.
    public static Action<LogLevel, string> Write { get; set; } = ToConsole;

    /// For passing lines on. Called after <see cref="Write"/>, from any thread.
    public static event Action<LogLevel, string>? Written;

    public static void Info(string line) => Add(LogLevel.Info, line);
    public static void Warning(string line) => Add(LogLevel.Warning, line);
    public static void Error(string line) => Add(LogLevel.Error, line);

    static void Add(LogLevel level, string line)
    {
        if (level < Least) return;
        Write(level, line);
        Written?.Invoke(level, line);
    }

    /// For errors that would be repeated in every frame: only the first one is logged.
    public static void ErrorOnce(string line)
    {
        if (Said.TryAdd(line, true)) Error(line);
    }

    public static void WarningOnce(string line)
    {
        if (Said.TryAdd(line, true)) Warning(line);
    }

    public static void Forget() => Said.Clear();

    public static string Format(LogLevel level, string line) =>
        string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level}: {line}");

    static void ToConsole(LogLevel level, string line)
    {
        try { Console.Error.WriteLine(Format(level, line)); }
        catch (IOException) { /* The terminal is closed, or the disk full to which it leads. */ }
    }
}
