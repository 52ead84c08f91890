using System.Collections.Concurrent;
using System.Reflection;
using Quorvin.Model;
using Quorvin.Model.Constants;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The packed content in the server's language.
public sealed class GameContent
{
    readonly ConcurrentDictionary<string, Lazy<object>> read = [];
    readonly string folder, shared;

    public GameContent(string assets, string language)
    {
        (folder, shared) = (Path.Combine(assets, language), Path.Combine(assets, "shared"));
        if (!Directory.Exists(folder)) throw new DirectoryNotFoundException($"There is no packed content in '{folder}'");
        Version = File.ReadAllText(DataFile("version"));
    }

    /// Changes with every change of the assets.
    public string Version { get; }

    public Constants Constants => Record<Constants>("constants");

    /// A table of the game, or of the server.
    public Table<T> Table<T>() where T : MasterRecord, new() =>
        Once(typeof(T).GetCustomAttribute<ServerTableAttribute>()?.Path ?? $"master/{typeof(T).Name}.csv", path =>
        {
            using var file = File.OpenRead(DataFile(path));
            return new Table<T>(MasterTableFile.Read<T>(Csv.Read(file)));
        });

    /// A record of the server, such as "constants". It is shared: copy it before you change it.
    public T Record<T>(string name) where T : class => Once($"server/{name}.json", path => GameJson.Read<T>(File.ReadAllText(DataFile(path)))!);

    public byte[] Raw(string name) => Once($"raw {name}", _ => File.ReadAllBytes(DataFile($"server/{name}.json")));

    /// The file behind an address such as "/assets/VERSION/AssetBundles/PLATFORM/master/NAME", if there is one.
    public FileInfo? Asset(string path)
    {
        if (path.Split('/') is not ["", "assets", _, GameDefine.assetBundleFolder, _, var category, var name] || category is "" or "." or ".." || name is "" or "." or "..") return null;
        return new[] { folder, shared }.Select(root => new FileInfo(Path.Combine(root, "assets", category, name))).FirstOrDefault(file => file.Exists);
    }

    string DataFile(string path) => Path.Combine(folder, "data", path);

    T Once<T>(string path, Func<string, T> read) where T : class => (T)this.read.GetOrAdd(path, path => new(() => read(path))).Value;
}
