/*
 * Edits the server's SQLite file directly, where the table doc holds a JSON text for each record
 * name. Change merges members into a record, and a null member removes that key; if the record is
 * missing, it is inserted under the account of the 'user' row. Statements don't filter by account,
 * hence the single school.
 */
using Microsoft.Data.Sqlite;

namespace Quorvin.LocalServer;

/// The stored data of a stopped server with a single school.
static class SchoolFile
{
    /// <param name="json">The new values of these members.</param>
    public static void Change(string folder, string record, string json) => Ask(folder, """
        INSERT INTO doc SELECT account, $record, $value FROM doc WHERE name = 'user'
        ON CONFLICT DO UPDATE SET json = json_patch(json, $value)
        """, record, json);

    /// <summary>
    /// Only updates: without a row of this name nothing is stored.
    /// </summary>
    public static void Write(string folder, string record, object? value) => Ask(folder, "UPDATE doc SET json = $value WHERE name = $record", record, value);

    public static string Read(string folder, string record) => (string)Ask(folder, "SELECT json FROM doc WHERE name = $record", record)!;

    public static SqliteConnection Open(string folder)
    {
        // Without pooling, disposing the connection really closes the file, so the server can open
        // it or the folder can be deleted.
        var file = new SqliteConnection($"Data Source={Path.Combine(folder, GameServer.StateFileName)};Pooling=False");
        file.Open();
        return file;
    }

    static object? Ask(string folder, string text, string record, object? value = null)
    {
        using var file = Open(folder);
        using var command = file.CreateCommand();
        command.CommandText = text;
        command.Parameters.AddWithValue("$record", record);
        command.Parameters.AddWithValue("$value", value ?? DBNull.Value);
        return command.ExecuteScalar();
    }
}
