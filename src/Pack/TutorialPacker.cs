using System.Text;
using Quorvin.LocalServer;

namespace Quorvin.Pack;

/// The files with which the tutorial is played, made by the server, and the lists of what it downloads in which order.
sealed class TutorialPacker(SourceFiles sources, string output)
{
    const string Folder = "tutorial";

    static readonly string[] Program = [.. new[] { typeof(CannedTutorial), typeof(GameJson) }.Select(type => $"{type.Module.ModuleVersionId}")];

    /// The paths of all files, each with the name by which the game asks for it.
    public static IEnumerable<Asset> Assets => CannedTutorial.Files.Select(name => new Asset($"{Folder}/{name}.json", $"Tutorial/{name}"))
        .Concat(Lists.Select(list => new Asset($"{Folder}/{list.Name}.csv", $"Tutorial/{list.Name}")));

    // The first match comes before all is there. It needs its scripts, and the story around it.
    static IEnumerable<(string Name, string[] Entries)> Lists =>
    [
        ("tutorialAssetBundlesPartA", [BundleList.MatchScripts, BundleList.Episodes]),
        ("tutorialAssetBundlesPartB", [BundleList.Comics]),
    ];

    public IEnumerable<Job> Jobs() => !sources.Has("server/newplayer.json") ? [] :
        from language in Language.All
        select new Job($"{language.Code} tutorial", [.. sources.Below("master"), .. sources.Below("match"), .. sources.Below("scripts/match"), .. sources.Below("server"), .. sources.Below("texts", ".en.csv")], _ => Pack(language))
        {
            Variant = string.Join(' ', Program),
            Results = Assets.Select(asset => language.Data(asset.File)),
        };

    void Pack(Language language)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            using var server = new GameServer(new(folder.FullName) { Assets = output, Language = language.Code, Clock = new Always(), Random = new(0) });
            foreach (string name in CannedTutorial.Files) Write($"{name}.json", CannedTutorial.Make(server, name));
        }
        finally { folder.Delete(recursive: true); }
        foreach (var (name, entries) in Lists) Write($"{name}.csv", Encoding.UTF8.GetBytes(string.Join('\n', entries)));

        void Write(string name, byte[] bytes) => ResultFile.Write(Path.Combine(output, language.Data($"{Folder}/{name}")), bytes);
    }

    // Another hour or another machine must not make another file.
    sealed class Always : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    }
}
