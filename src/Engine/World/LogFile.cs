namespace Quorvin.Engine;

/// The log of this run in the data folder, beside that of the last run. Errors are also shown on the console.
public static class LogFile
{
    const string Name = "log.txt", Former = "log.old.txt";

    public static void Open()
    {
        TextWriter file;
        try
        {
            string path = DataFolder.Of(Name);
            if (File.Exists(path)) File.Move(path, DataFolder.Of(Former), overwrite: true);
            file = TextWriter.Synchronized(new StreamWriter(path) { AutoFlush = true });
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no log file: {e.Message}");
            return;
        }
        var console = Log.Write;
        Log.Write = (level, line) =>
        {
            try { file.WriteLine(Log.Format(level, line)); }
            catch (IOException) { /* A full disk costs lines, not the game. */ }
            if (level == LogLevel.Error) console(level, line);
        };
    }
}
