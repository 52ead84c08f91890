using Microsoft.Data.Sqlite;

namespace Quorvin.LocalServer;

/// Explains errors that occur when the file with the schools is accessed.
static class StateFault
{
    const int Busy = 5, Corrupt = 11, NoDatabase = 26;

    // SQLite error codes: no permission, read-only, I/O error, full disk, file can't be opened.
    static readonly int[] Unwritable = [3, 8, 10, 13, 14];

    public static bool IsDamage(Exception e) => e is InvalidDataException or SqliteException { SqliteErrorCode: Corrupt or NoDatabase };

    public static bool IsUnwritable(Exception e) =>
        e is IOException or UnauthorizedAccessException || e is SqliteException sqlite && Unwritable.Contains(sqlite.SqliteErrorCode);

    /// Seconds after which another program may have closed the file, or 0 when waiting doesn't help.
    public static int RetryAfter(Exception e) => e switch
    {
        StateFileInUseException => 5,
        SqliteException { SqliteErrorCode: Busy } => 10,
        _ => 0,
    };

    /// The message for the player, with the file at {0}.
    public static string MessageFor(Exception e, ServerMessages messages) => e switch
    {
        StateFileInUseException => messages.saveInUse,
        SqliteException { SqliteErrorCode: Busy } => messages.saveHeld,
        _ when IsUnwritable(e) => messages.saveUnwritable,
        _ => messages.saveDamaged,
    };
}
