using System.Text.Json;

namespace Quorvin;

/// Records that are stored as JSON below "data" in the content.
public static class DataFiles
{
    /// Null when the file is missing or unreadable, which is logged once.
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
