using Microsoft.Data.Sqlite;

namespace Quorvin.LocalServer;

// The file with the schools, which may be damaged, or be held by another program.
public sealed partial class GameServer
{
    public const string StateFileName = "school.db";

    readonly string stateFile;
    State? state;

    internal State State => state!;

    /// Nothing as long as there is none, or the schools can't be opened.
    internal Save? NewestSchool => state?.All.MaxBy(save => save.Founded);

    /// Tells the player why the schools can't be opened, or nothing.
    public string Fault { get; private set; } = "";

    /// Seconds until it is worth asking again, when another program only has to close the file.
    public int RetryAfter { get; private set; }

    void Open(TimeSpan patience = default)
    {
        try { (state, Fault, RetryAfter) = (new(new(stateFile, patience)), "", 0); }
        catch (Exception e) when (e is SqliteException or IOException or InvalidDataException or UnauthorizedAccessException) { Close(e); }
    }

    // The other game may have been closed, or the file been replaced by a copy.
    bool IsOpenAgain()
    {
        lock (gate)
        {
            if (state == null) Open();
            return Fault == "";
        }
    }

    // The file stays as it is: somebody may still save it, or put another in its place.
    void Close(Exception e)
    {
        state?.Abandon();
        state = null;
        (Fault, RetryAfter) = (Explain(e), StateFault.RetryAfter(e));
    }

    string Explain(Exception e)
    {
        Log.ErrorOnce($"[Server] {stateFile}: {e.Message}");
        return string.Format(StateFault.Notice(e, Content.Record<Notices>("notices")), stateFile);
    }

    Reply Closed(string? message = null) =>
        new(503, GameJson.WriteBytes(new Dictionary<string, object> { ["maintenance"] = new Dictionary<string, string> { ["message"] = message ?? Fault } }))
        {
            RetryAfter = RetryAfter,
        };
}
