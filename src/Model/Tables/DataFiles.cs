using System.Text.Json;

namespace Quorvin;

/// Records that stand as JSON below "data" in the content.
public static class DataFiles
{
    /// Null when there is no such file, or none that can be read; one line in the log says so.
    public static T? Load<T>(string path) where T : class
    {
        if (ContentFiles.Read($"data/{path}.json") is { } text) return Parse<T>(path, text);
        Log.WarningOnce($"{path} was not found in resources");
        return null;
    }

    public static T? Parse<T>(string path, byte[] text) where T : class
    {
        try { return JsonSerializer.Deserialize<T>(text, GameJson.Options); }
        catch (JsonException e)
        {
            Log.ErrorOnce($"{path}: {e.Message}");
            return null;
        }
    }
}
