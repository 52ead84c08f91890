using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace Quorvin.LocalServer;

/// The file with all accounts: documents by name, and stored answers for repeated requests. When <see
/// cref="Write"/> returns, everything is on the disk. If it fails, nothing is.
sealed class StateFile : IDisposable
{
    const int KeptAnswers = 100, LongJournal = 1 << 20, CantOpen = 14;

    /// Seconds to wait while another program is using the file.
    const int Patience = 1;

    readonly string path;
    readonly FileStream hold;
    readonly StateJournal journal;
    readonly SqliteConnection connection = null!;     // null until the file is open
    readonly Dictionary<string, SqliteCommand> commands = [];
    bool isNew, isMerged;

    /// Throws when the file is damaged, or in use by another program.
    /// <param name="patience">How long to wait for a game that has just been closed, because its end takes a moment.</param>
    public StateFile(string path, TimeSpan patience = default)
    {
        this.path = path;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        hold = Hold(path + ".lock", patience);
        journal = new(path);
        try
        {
            if (!File.Exists(path)) Create(path);
            else if (!journal.FitsFile()) journal.SetAside();
            connection = Connect(path);
            MergeWhenClosed(false);
            Run("PRAGMA locking_mode = EXCLUSIVE");
            Query("SELECT 1 FROM doc, answer LIMIT 0", row => row.GetInt32(0)); // throws before anything is written if the file lacks its tables
            Run("PRAGMA secure_delete = ON; PRAGMA synchronous = FULL; PRAGMA journal_mode = WAL; PRAGMA wal_autocheckpoint = 0");
            if (Query("PRAGMA quick_check(1)", row => row.GetString(0)) is not ["ok"]) throw new InvalidDataException("The state file is damaged");
            MergeWhenClosed(true);
            Settle();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public IEnumerable<long> Accounts => Query("SELECT DISTINCT account FROM doc", row => row.GetInt64(0));

    public List<(string Name, string Json)> Read(long account) =>
        Query("SELECT name, json FROM doc WHERE account = $0 ORDER BY name", row => (row.GetString(0), row.GetString(1)), account);

    public List<StoredAnswer> FindAnswers(long account, string request) =>
        Query("SELECT status, body, sealed FROM answer WHERE account = $0 AND request = $1",
            row => new StoredAnswer(row.GetInt32(0), row.GetFieldValue<byte[]>(1), row.GetBoolean(2)), account, request);

    /// Documents without a text are removed.
    /// <param name="forgets">Also removes the stored answers of the account.</param>
    public void Write(IEnumerable<(long Account, string Name, string? Json)> documents, long account, string request, StoredAnswer? answer,
        bool forgets = false)
    {
        // Linux and macOS let others delete an open file. Whatever is written to it then is lost.
        if (!File.Exists(path)) throw new SqliteException($"{path} was deleted", CantOpen);
        Run("BEGIN IMMEDIATE");
        try
        {
            if (isMerged) RunOnce(connection, StateJournal.Opening(Query("PRAGMA user_version", row => row.GetInt32(0)).Single()));
            foreach (var (owner, name, json) in documents)
                if (json == null) Run("DELETE FROM doc WHERE account = $0 AND name = $1", owner, name);
                else Run("INSERT OR REPLACE INTO doc VALUES ($0, $1, $2)", owner, name, json);
            if (forgets) Run("DELETE FROM answer WHERE account = $0", account);
            if (answer != null)
            {
                Run("INSERT INTO answer (account, request, status, body, sealed) VALUES ($0, $1, $2, $3, $4)", account, request, answer.Status, answer.Body,
                    answer.Sealed);
                Run($"""
                    DELETE FROM answer WHERE account = $0
                        AND number <= (SELECT number FROM answer WHERE account = $0 ORDER BY number DESC LIMIT 1 OFFSET {KeptAnswers})
                    """, account);
            }
            Run("COMMIT");
        }
        catch
        {
            // If the disk is full, SQLite has already rolled back the transaction.
            if (SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0) Run("ROLLBACK");
            throw;
        }
        isMerged = false;
        if (isNew || journal.Length >= LongJournal) Settle();
    }

    /// Removes answers with secrets of this account, and those without an account.
    public void ForgetSealedAnswers(long account) => Run("DELETE FROM answer WHERE sealed AND account IN (0, $0)", account);

    /// Closes the file without any further change.
    public void Abandon()
    {
        MergeWhenClosed(false);
        Dispose();
    }

    public void Dispose()
    {
        foreach (var command in commands.Values) command.Dispose();
        connection?.Dispose();
        hold.Dispose();
    }

    // A damaged file and its journal are left unchanged, because one of them may still be intact.
    void MergeWhenClosed(bool merges) =>
        SQLitePCL.raw.sqlite3_db_config(connection.Handle, SQLitePCL.raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, merges ? 0 : 1, out _);

    // Merges the journal, so that a copy of the file alone is complete. If the disk is full, the journal is kept.
    void Settle()
    {
        try
        {
            isNew = !Accounts.Any();
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
            isMerged = journal.Length == 0;
        }
        catch (SqliteException e) { Log.Warning($"[Server] The journal stays as it is: {e.Message}"); }
    }

    // The error codes of Linux, macOS and Windows for a file that is locked by another program.
    static bool IsHeld(IOException e) => e.HResult is 11 or 35 or unchecked((int)0x80070020);

    // The system releases the lock when the program ends, even after a crash.
    static FileStream Hold(string path, TimeSpan patience)
    {
        for (long begun = Stopwatch.GetTimestamp(); ; Thread.Sleep(50))
            try { return new(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None); }
            catch (IOException e) when (IsHeld(e))
            {
                if (Stopwatch.GetElapsedTime(begun) >= patience) throw new StateFileInUseException(e);
            }
    }

    // The file gets its name only when it is complete. So an empty file with this name is always a damaged one.
    void Create(string path)
    {
        string draft = path + ".new";
        File.Delete(draft);
        using (var connection = Connect(draft)) RunOnce(connection, """
            CREATE TABLE doc (account INTEGER, name TEXT, json TEXT, PRIMARY KEY (account, name)) WITHOUT ROWID;
            CREATE TABLE answer (number INTEGER PRIMARY KEY, account INTEGER, request TEXT, status INTEGER, body BLOB, sealed INTEGER);
            CREATE INDEX answer_request ON answer (account, request)
            """);
        // A journal without a file belongs to a file that was removed.
        journal.SetAside();
        File.Move(draft, path);
    }

    static SqliteConnection Connect(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = Patience }.ToString());
        connection.Open();
        return connection;
    }

    static void RunOnce(SqliteConnection connection, string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    SqliteCommand Prepared(string text, object[] values)
    {
        if (!commands.TryGetValue(text, out var command))
        {
            commands[text] = command = connection.CreateCommand();
            command.CommandText = text;
            for (int i = 0; i < values.Length; i++) command.Parameters.Add(new($"${i}", values[i]));
        }
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }

    void Run(string text, params object[] values) => Prepared(text, values).ExecuteNonQuery();

    List<T> Query<T>(string text, Func<SqliteDataReader, T> read, params object[] values)
    {
        var rows = new List<T>();
        using var reader = Prepared(text, values).ExecuteReader();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }
}
