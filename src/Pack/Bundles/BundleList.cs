/*
 * Decides which assets go into which download, and under which path the game requests them. All
 * builds the fixed bundles, drops those that have no assets, and then appends one bundle for each
 * sound sheet and each voice sheet. AssetPacker writes the bundles, and ManifestWriter publishes
 * the paths that were set here.
 */
namespace Quorvin.Pack;

/// What the game downloads.
static class BundleList
{
    /// <summary>
    /// AssetPacker finds the scripts by comparing this path with Bundle.Path; if they differed, the
    /// version would not be written into the scripts.
    /// </summary>
    public const string MatchScripts = "scripts/scripts_matchscripts.bndl", Episodes = "episodescript/episodescript_all.bndl",
        Comics = "tipscomic/tipscomic_all.bndl";

    /// <summary>
    /// Comics are numbered by their position, so the first picture becomes TipsComic001 and adding
    /// one in front renumbers those after it.
    /// </summary>
    public static IEnumerable<Bundle> All(SourceFiles sources, Language language) => new[]
    {
        new Bundle("master/master_all.bndl", TablePacker.MasterTables(sources).Select(Table)),
        new("tutorial/tutorial_all.bndl", sources.Has("server/newplayer.json") ? TutorialPacker.Assets : []),
        new(Episodes, DramaPacker.Scripts(sources).Select(path => new Asset(path, $"EpisodeScript/{DramaPacker.NameOf(path)}"))),
        new("skit/skit_all.bndl", SkitPacker.Skits(sources).Select(path => new Asset(path, $"Skit/SheetAsset/{Path.GetFileNameWithoutExtension(path)}"))),
        new(Comics, sources.Below("pages/comics", $".{language.Code}.png").Select((path, i) => new Asset(path, $"TipsComic/TipsComic{i + 1:D3}"))),
        new("animationprefabs/animationprefabs_birthdays.bndl", BirthdayPacker.Assets(sources)),
        new("animationprefabs/animationprefabs_newcomers.bndl", NewcomerPacker.Assets(sources)),
        new("map/map_town.bndl", TownPacker.Assets(sources)),
        new(MatchScripts, sources.Below("scripts/match").Select(path => new Asset(path, $"Scripts/MatchScripts/{Path.GetFileNameWithoutExtension(path)}"))),
        new("scripts/scripts_successscripts.bndl",
            sources.Below("scripts/story-training").Select(path => new Asset(path, $"Scripts/SuccessScripts/{Path.GetFileNameWithoutExtension(path)}"))),
    }.Where(bundle => bundle.Assets.Count > 0).Concat(Sheets(sources)).Concat(Voices(sources));

    /// <summary>
    /// Only the first letter of the table name becomes small: master/Character.csv is requested as
    /// Master/Character/characterTable.
    /// </summary>
    static Asset Table(string path)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        return new(path, $"Master/{name}/{char.ToLowerInvariant(name[0])}{name[1..]}Table");
    }

    // The speakers and the sounds of the first minute are part of the game.
    static IEnumerable<Bundle> Sheets(SourceFiles sources) => sources.Below("sound", "/cues.json")
        .Select(path => path.Split('/')[1]).Where(sheet => sheet is not (GameDefine.SePreinstallFile or "speakers"))
        .Select(sheet => new Bundle($"sound/{sheet}.acb", sources.Below($"sound/{sheet}").Select(path => new Asset(path))) { HasLanguage = false });

    /// <summary>
    /// A voice sheet is a single file without a requested path. It keeps HasLanguage, so each
    /// language gets a bundle of its own.
    /// </summary>
    static IEnumerable<Bundle> Voices(SourceFiles sources) =>
        VoicePacker.Sheets(sources).Select(sheet => new Bundle($"sound/{sheet}.acb", [new(VoicePacker.PathOf(sheet))]));
}
