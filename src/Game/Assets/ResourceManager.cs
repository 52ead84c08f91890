using System.Text;

namespace Quorvin.Manager;

/// Gives everybody the assets they ask for by path: layouts, pictures, texts, and data libraries as the class that
/// describes them. What was downloaded wins over what came with the game.
public sealed class ResourceManager : PersistentSingleton<ResourceManager>
{
    static readonly string[] TextEndings = [".txt", ".csv", ".json", ".xml"];

    /// Null when there is none; one line in the log says so.
    public T? LoadObject<T>(string objectName, string? subAssetName = null) where T : class
    {
        if (Load<T>(subAssetName == null ? objectName : $"{objectName}/{subAssetName}") is { } found) return found;
        Log.Warning($"{objectName} was not found in resources");
        return null;
    }

    static T? Load<T>(string path) where T : class
    {
        if (typeof(T) == typeof(SceneObject)) return Layouts.Find(path) as T;
        if (typeof(T) == typeof(Picture)) return Picture.Find(path) as T;
        if (typeof(T).IsAssignableTo(typeof(NamedSpriteCollection)))
            return Activator.CreateInstance(typeof(T), path) is NamedSpriteCollection { IsEmpty: false } sprites ? sprites as T : null;
        if (typeof(T) == typeof(byte[])) return ReadAny(path) as T;
        if (typeof(T) == typeof(string)) return ReadAny(path) is { } text ? Encoding.UTF8.GetString(text) as T : null;
        return ContentFiles.Read($"data/{path}.json") is { } json ? GameJson.Read<T>(Encoding.UTF8.GetString(json)) : null;
    }

    static byte[]? ReadAny(string path)
    {
        string file = path.StartsWith("EpisodeScript/") ? $"story/dramas/{path["EpisodeScript/".Length..]}" : $"data/{path}";
        return TextEndings.Select(ending => ContentFiles.Read(file + ending)).FirstOrDefault(found => found != null);
    }
}
