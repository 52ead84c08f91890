using System.Collections.Concurrent;
using System.Globalization;
using Quorvin.Model.Constants;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The packed content in the server's language.
public sealed class GameContent
{
    /// The characters in each drama.
    public const string CastsFile = "story/dramas/index.csv";

    readonly ConcurrentDictionary<string, Lazy<object>> read = [];
    readonly string folder;

    public GameContent(string assets, string language)
    {
        folder = Path.Combine(assets, language);
        if (!Directory.Exists(folder)) throw new DirectoryNotFoundException($"There is no packed content in '{folder}'");
    }

    /// Changes with every change of the assets.
    public string Version => Once("version", path => File.ReadAllText(DataFile(path)));

    public Constants Constants => Record<Constants>();

    /// The values of <see cref="Manager.Master"/> and <see cref="Manager.SharedConstants"/> while the server answers a request.
    public Rulebook Rules => Once("rules", _ => new Rulebook(path => File.OpenRead(DataFile(path)), () => Constants));

    /// A table of the server or of the game.
    public Table<T> Table<T>() where T : MasterRecord, new() => Rules.Table<Table<T>>();

    /// A record of the server, see <see cref="ServerRecords"/>. It is shared, so copy it before changing it.
    public T Record<T>() where T : class => Once(ServerRecords.PathOf<T>(), path => GameJson.Read<T>(File.ReadAllText(DataFile(path)))!);

    /// The data that the match scripts need in advance.
    public Playbook Playbook => Once("playbook", _ => new Playbook(name =>
    {
        using var file = File.OpenRead(DataFile($"match/{name}.csv"));
        return Csv.Read(file);
    }));

    public OtherSchools OtherSchools => Once("other-schools", _ => new OtherSchools(this));

    /// The profile ids of the girls in an episode.
    public int[] CastOf(int episode) => Once("casts", _ =>
    {
        using var file = File.OpenRead(DataFile(CastsFile));
        var table = Csv.Read(file);
        int id = Array.IndexOf(table.Columns, "id"), cast = Array.IndexOf(table.Columns, "cast");
        // "c07" is a member of the club, "g02" a guest.
        return table.Rows.ToDictionary(row => int.Parse(row.Fields[id], CultureInfo.InvariantCulture), row => row.Fields[cast].Split(' ')
            .Where(person => person.StartsWith('c')).Select(person => int.Parse(person[1..], CultureInfo.InvariantCulture)).ToArray());
    }).GetValueOrDefault(episode, []);

    public byte[]? MatchScript(string name) => Script($"match/{name}");

    /// A script of the card game. It uses scripts of the matches by names such as "match.random".
    public byte[]? TrainingScript(string name) => Script(name.Split('.') is [var folder, var other] ? $"{folder}/{other}" : $"story-training/{name}");

    public byte[] Raw(string name) => Once($"raw {name}", _ => File.ReadAllBytes(DataFile($"server/{name}.json")));

    /// The file for an address: bundles under "/assets/VERSION/AssetBundles/PLATFORM", pictures and pages under their own paths.
    public FileInfo? Asset(string path) => path.Split('/') is ["", "assets", _, GameDefine.assetBundleFolder, _, .. var bundle]
        ? Find("assets", bundle) ?? Find("../shared/assets", bundle)
        : Find("web", path.Split('/'));

    FileInfo? Find(string root, string[] words) =>
        FolderBounds.Inside(Path.Combine(folder, root), Path.Combine(words)) is { } path && new FileInfo(path) is { Exists: true } file ? file : null;

    byte[]? Script(string path) => DataFile($"scripts/{path}.lua") is var file && File.Exists(file) ? File.ReadAllBytes(file) : null;

    string DataFile(string path) => Path.Combine(folder, "data", path);

    T Once<T>(string path, Func<string, T> read) where T : class => (T)this.read.GetOrAdd(path, path => new(() => read(path))).Value;
}
