/*
 * Reads scripts without running them and lists the assets that their commands name. Each line is
 * parsed as ProgramData does it, but a line with "//" anywhere is left out. ResourcesOf maps a
 * command to names, and CreateResourceList drops empty and repeated ones.
 * DirarorevAssetBundleLoader turns the result into bundle paths.
 */
using System.Globalization;

namespace Quorvin.Dirarorev;

/// Finds out in advance which assets a drama needs.
public static class DirarorevResourceListUtility
{
    /// The prefix for cards whose pictures are needed.
    public const string SituationCardResourcePrefix = "_SituationCatrd_";

    /// Paths of pictures and templates, names of cue sheets, and prefixed cards, in the order of the scripts.
    public static List<string> CreateResourceList(IEnumerable<string> scripts) =>
        [.. scripts.SelectMany(script => script.Split('\n')).Where(line => !line.Contains("//"))
            .Select(line => CommandLine.Parse(TextFormater.FormatLine(line).TrimStart())).OfType<CommandLine>()
            .SelectMany(command => ResourcesOf(command.Name, new(command.Arguments))).Where(name => name != "").Distinct()];

    /// <summary>
    /// Commands that aren't listed here need nothing. A new command that loads assets has to be
    /// added, or they won't be downloaded in advance.
    /// </summary>
    static IEnumerable<string> ResourcesOf(string command, Arguments arguments)
    {
        switch (command)
        {
            case "chara":
                yield return $"Episode/CharaPrefab/chara{arguments.Path("charaId")}";
                break;
            case "sprite" or "mask" or "prefab" or "prefabBG":
                yield return arguments.Path("file");
                break;
            // A missing or invalid number is 0 and names no music. Number 7 gives the cue
            // "bgm_007".
            case "playBgm" when Number("bgmNo") is > 0 and var music:
                yield return Downloaded(AudioManager.I.GetBgmAcbFileByCueName($"bgm_{music:d3}"));
                break;
            case "playSe" or "textFlexShow" when Number("seNo") is > 0 and var effect:
                yield return Downloaded(AudioManager.I.GetSeAcbFileByCueName($"se_{effect:d3}"));
                break;
            case "playVoiceProfile":
                yield return AudioManager.GetProfileVoiceAcbFile(Number("characterId"));
                break;
            case "playVoiceCard":
                yield return AudioManager.GetCardVoiceAcbFile(Number("soundId"));
                break;
            // Both numbers are needed to name the sheet, so a 0 in either skips it.
            case "playVoiceDirarorev" when Number("eventId") != 0 && Number("storyNo") != 0:
                yield return AudioManager.GetDirarorevVoiceAcbFile(Number("eventId"), Number("storyNo"));
                break;
            case "selector":
                yield return $"Episode/Selector/selector{arguments.Path("imageId", "001")}";
                break;
            case "messageWindow":
                // Two separate assets, with different padding: thumbnail 5 ends in "005", window 5
                // in "05".
                yield return $"Episode/CharacterThumbnail/CharacterThumbnail_{Number("thumbnailId"):D3}";
                yield return $"Episode/MessageWindow/messagewindow{Number("windowId"):D2}";
                break;
            case "situationCard":
                // Not a path but a marked id. The loader recognises the prefix, cuts it off and
                // builds the name of the card's bundle.
                yield return SituationCardResourcePrefix + arguments.Text("id");
                break;
        }

        // An invalid number is reported when its command runs.
        int Number(string key) => int.TryParse(arguments.Path(key), CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    /// <summary>
    /// Sheets that come with the game give an empty name, which CreateResourceList filters out.
    /// </summary>
    static string Downloaded(string sheet) => AudioManager.I.IsPreinstallAcb(sheet) ? "" : sheet;
}
