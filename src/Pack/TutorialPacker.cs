using System.Text;
using Quorvin.LocalServer;
using Quorvin.Manager;

namespace Quorvin.Pack;

/// The files of the tutorial, created by the server, and the lists of its downloads in their order.
sealed class TutorialPacker(SourceFiles sources, string output)
{
    const string Folder = "tutorial";

    static readonly string[] Program = [.. new[] { typeof(CannedTutorial), typeof(GameJson) }.Select(type => $"{type.Module.ModuleVersionId}")];

    /// The paths of all files, each with the name with which the game requests it.
    public static IEnumerable<Asset> Assets => CannedTutorial.Files.Select(name => new Asset($"{Folder}/{name}.json", $"Tutorial/{name}"))
        .Concat(new[] { "A", "B" }.Select(part => $"tutorialAssetBundlesPart{part}").Select(list => new Asset($"{Folder}/{list}.csv", $"Tutorial/{list}")));

    // The first match begins before everything has been downloaded. It needs its scripts, the story around it, and all its
    // sounds.
    static readonly string[] PartA = [BundleList.MatchScripts, BundleList.Episodes, Sound(GameDefine.SeDownloadFile), Sound("bgm_011")];

    static string Sound(string sheet) => $"sound/{sheet}.acb";

    public IEnumerable<Job> Jobs() => !sources.Has("server/newplayer.json") ? [] :
        from language in Language.All
        select new Job($"{language.Code} tutorial",
            [.. sources.Below("master"), .. sources.Below("match"), .. sources.Below("scripts/match"), .. sources.Below("server"),
                .. sources.Below("texts", ".en.csv")], _ => Pack(language))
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
            WriteList("A", PartA.Concat(CannedTutorial.VoicesOfFirstMatch(server).SelectMany(VoiceSheets.NamesOf).Select(Sound)));
            WriteList("B", [BundleList.Comics]);
        }
        finally { folder.Delete(recursive: true); }

        void WriteList(string part, IEnumerable<string> bundles) =>
            Write($"tutorialAssetBundlesPart{part}.csv", Encoding.UTF8.GetBytes(string.Join('\n', bundles)));

        void Write(string name, byte[] bytes) => ResultFile.Write(Path.Combine(output, language.Data($"{Folder}/{name}")), bytes);
    }

    // The files mustn't depend on the time or the machine.
    sealed class Always : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    }
}
