/*
 * Turns a resource path into an object, choosing the way by the requested type. LoadObject calls
 * Load, which sends layouts to Layouts, pictures to Picture and sprite collections to a folder,
 * and reads the rest as bytes that become text, a sheet or a parsed object. Pictures and
 * byte-based assets are first looked up in the manifest's table of downloads; only when the path
 * isn't there does the local naming through Folders apply.
 */
using System.Text;

namespace Quorvin.Manager;

/// Loads assets by path: layouts, pictures and folders of them, texts, and data libraries as instances of the class that describes them.
public sealed class ResourceManager : PersistentSingleton<ResourceManager>
{
    static readonly string[] TextEndings = [".txt", ".csv", ".json", ".xml", ".lua"];

    /// Folders that have a different name in the content.
    static readonly Dictionary<string, string> Folders = new()
    {
        ["EpisodeScript/"] = "story/dramas/",
        ["Scripts/MatchScripts/"] = "scripts/match/",
        ["Scripts/SuccessScripts/match/"] = "scripts/match/", // shared by matches and story training
        ["Scripts/SuccessScripts/"] = "scripts/story-training/",
        ["Item/ItemIconCollection"] = "ui/items",
        ["Shop/Prefabs/PurchaseStarSpriteCollection"] = "ui/items",
        ["Skit/SheetAsset/"] = "story/skits/",
        ["Tactics/TacticsAtlasCollection"] = "ui/icons",
        ["Videos/"] = "layouts/Videos/",
    };

    [StartUp(StartUp.BeforeFirstScene)]
    static void PutDownloadsInFront()
    {
        // The check keeps a repeated start from adding a second source; index 0 puts downloads
        // ahead of the sources already listed.
        if (!ContentFiles.Sources.Any(source => source is DownloadedContent)) ContentFiles.Sources = ContentFiles.Sources.Insert(0, new DownloadedContent());
    }

    /// Null when the asset is missing, which is logged once.
    public T? LoadObject<T>(string objectName, string? subAssetName = null) where T : class
    {
        string path = subAssetName == null ? objectName : $"{objectName}/{subAssetName}";
        if (Load<T>(path) is T found) return found;
        Log.WarningOnce($"{path} was not found in resources");
        return null;
    }

    /// <summary>
    /// The result is untyped; LoadObject's type test turns both null and an object of another type
    /// into "not found".
    /// </summary>
    static object? Load<T>(string path) where T : class
    {
        if (typeof(T) == typeof(SceneObject)) return Layouts.Find(path);
        if (typeof(T) == typeof(Picture)) return FindDownload(path) is { } file ? Picture.At(file) : Picture.Find(path);
        // The collection receives the mapped folder, or the path itself when no prefix fits. One
        // without sprites counts as missing.
        if (typeof(T).IsAssignableTo(typeof(NamedSpriteCollection)))
            return (NamedSpriteCollection)Activator.CreateInstance(typeof(T), FolderOf(path) ?? path)! is { IsEmpty: false } sprites ? sprites : null;
        if (ReadText(path) is not { } text) return null;
        if (typeof(T) == typeof(byte[])) return text;
        if (typeof(T) == typeof(string)) return Encoding.UTF8.GetString(text);
        return typeof(T).IsAssignableTo(typeof(ICsvConvertable)) ? ReadSheet(path, (ICsvConvertable)Activator.CreateInstance<T>(), text)
            : DataFiles.Parse<T>(path, text);
    }

    /// <summary>
    /// Fills the given sheet and returns it. A malformed or too large number gives null rather than
    /// a half-filled sheet, so LoadObject reports the asset as missing too.
    /// </summary>
    static ICsvConvertable? ReadSheet(string path, ICsvConvertable sheet, byte[] text)
    {
        try { MasterTableFile.Read(Csv.Parse(Encoding.UTF8.GetString(text)), sheet); }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Log.ErrorOnce($"{path}: {e.Message}");
            return null;
        }
        return sheet;
    }

    /// <summary>
    /// A path listed in the manifest is read from there alone, with no second try in the local
    /// folders. Otherwise the endings are tried in order until one file is found, so "a.txt" hides
    /// "a.json".
    /// </summary>
    static byte[]? ReadText(string path)
    {
        if (FindDownload(path) is { } file) return ContentFiles.Read(file);
        string place = FolderOf(path) ?? $"data/{path}";
        return TextEndings.Select(ending => ContentFiles.Read(place + ending)).FirstOrDefault(text => text != null);
    }

    /// Looks up the name that a file has inside its bundle.
    static string? FindDownload(string path) => AssetBundleManager.Manifest?.ResourcePathToOriginPathTable.GetValueOrDefault(path);

    /// <summary>
    /// The first fitting prefix wins, so a longer prefix must stand before a shorter one that it
    /// begins with: "Scripts/SuccessScripts/match/a" becomes "scripts/match/a", but would become
    /// "scripts/story-training/match/a" if the two entries were swapped.
    /// </summary>
    static string? FolderOf(string path)
    {
        foreach (var (resource, folder) in Folders)
            if (path.StartsWith(resource, StringComparison.Ordinal)) return folder + path[resource.Length..];
        return null;
    }
}
