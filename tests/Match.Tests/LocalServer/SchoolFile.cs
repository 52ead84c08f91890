using Microsoft.Data.Sqlite;

namespace Quorvin.LocalServer;

/// Changes what a stopped server has kept of its only school.
static class SchoolFile
{
    /// <param name="json">Members that take the place of those of the same name.</param>
    public static void Change(string folder, string record, string json)
    {
        using var file = new SqliteConnection($"Data Source={Path.Combine(folder, GameServer.StateFileName)};Pooling=False");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = """
            INSERT INTO doc SELECT account, $record, $json FROM doc WHERE name = 'user'
            ON CONFLICT DO UPDATE SET json = json_patch(json, $json)
            """;
        command.Parameters.AddWithValue("$record", record);
        command.Parameters.AddWithValue("$json", json);
        command.ExecuteNonQuery();
    }
}
