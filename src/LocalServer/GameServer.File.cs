using Microsoft.Data.Sqlite;

namespace Quorvin.LocalServer;

// The file with the schools, which may be damaged or locked by another program.
public sealed partial class GameServer
{
    public const string StateFileName = "school.db";

    readonly string stateFile;
    State? state;

    internal State State => state!;

    /// Null when there is no school, or when the file can't be opened.
    internal Save? NewestSchool => state?.All.MaxBy(save => save.Founded);

    /// Explains to the player why the schools can't be opened. Null when they can.
    public string Fault { get; private set; } = "";

    /// Seconds until a retry makes sense, if another program is using the file.
    public int RetryAfter { get; private set; }

    void Open(TimeSpan patience = default)
    {
        try { (state, Fault, RetryAfter) = (new(new(stateFile, patience)), "", 0); }
        catch (Exception e) when (e is SqliteException or IOException or InvalidDataException or UnauthorizedAccessException) { Close(e); }
    }

    // The other program may have been closed, or the file may have been replaced.
    bool IsOpenAgain()
    {
        lock (gate)
        {
            if (state == null) Open();
            return Fault == "";
        }
    }

    // The file isn't changed, because it may be possible to repair or replace it.
    void Close(Exception e)
    {
        state?.Abandon();
        state = null;
        (Fault, RetryAfter) = (Explain(e), StateFault.RetryAfter(e));
    }

    string Explain(Exception e)
    {
        Log.ErrorOnce($"[Server] {stateFile}: {e.Message}");
        return string.Format(StateFault.MessageFor(e, Content.Record<ServerMessages>()), stateFile);
    }

    Reply Closed(string? message = null) =>
        new(503, GameJson.WriteBytes(new Dictionary<string, object> { ["maintenance"] = new Dictionary<string, string> { ["message"] = message ?? Fault } }))
        {
            RetryAfter = RetryAfter,
        };
}
