/*
 * Builds a job that reads the pages of each language one by one and then compares the languages.
 * Read reports the faults within a page and returns its tags in order, each as a short string
 * called a frame. Job needs all pages read before it can walk the frames of an English page beside
 * those of its Japanese twin.
 */
using System.Text.RegularExpressions;
using Quorvin.LocalServer;
using Quorvin.QKL;

namespace Quorvin.Pack;

/// Checks the pages: their markup must be supported, everything that they refer to must exist, and both languages must have the
/// same structure.
sealed partial class PageCheck(SourceFiles sources)
{
    static readonly HashSet<string> Tags = ["button", "headline", "div", "h", "move", "imageweb", "imagelocal", "scorebonus", "table"];

    static readonly Dictionary<string, string> Targets = new()
    {
        ["help"] = "master/Help.csv", ["match"] = "master/OrivelleStairsChapter.csv", ["matchevent"] = "master/OrivelleStairsChapter.csv",
        ["ranking"] = "master/Ranking.csv",
    };

    static readonly string EnglishPages = $"pages/{Language.English.Code}/";

    readonly Dictionary<string, HashSet<string>> known = [];

    public Job Job() => new("pages", [.. Pages.Files(sources), .. Targets.Values, .. sources.Below("art/ui", ".svg")], faults =>
    {
        var frames = Language.All.SelectMany(language => sources.Below($"pages/{language.Code}", ".txt"))
            .ToDictionary(path => path, path => Read(path, faults));
        foreach (var (path, english) in frames)
            if (path.StartsWith(EnglishPages) && frames.TryGetValue(path.Replace(EnglishPages, $"pages/{Language.Japanese.Code}/"), out var japanese)
                && english.Zip(japanese).TakeWhile(tags => tags.First.Frame == tags.Second.Frame).Count() is var same
                && same < Math.Max(english.Count, japanese.Count))
                faults.Add(path, same < english.Count ? english[same].Line : 1, "the Japanese page goes on in another way");
    });

    /// The structure of a page, which must be the same in every language.
    List<(string Frame, int Line)> Read(string path, Faults faults)
    {
        var frames = new List<(string, int)>();
        var (places, jumps) = (new HashSet<string>(), new List<(string Name, int Line)>());
        foreach (var (i, text) in sources.Text(path).Split('\n').Index())
        {
            int line = i + 1;
            if (path.StartsWith(EnglishPages) && Translations.IsJapanese(text)) faults.Add(path, line, "this is Japanese");
            foreach (System.Text.RegularExpressions.Match match in Bracket().Matches(text))
            {
                var tag = new QKLTag(match.Value);
                string name = match.Groups[1].Value;
                // The pattern captures only attributes written as name='value' after one space, so
                // a count that differs from what QKLTag parsed means malformed markup.
                if (!Tags.Contains(name) || match.Groups[2].Captures.Count != tag.Attributes.Count)
                    faults.Add(path, line, $"the game can't read '{match.Value}'");
                foreach (string fault in FaultsOf(name, tag)) faults.Add(path, line, fault);
                if (name == "move") places.Add(tag["id"] ?? "");
                else if (tag["move"] is { } jump) jumps.Add((jump, line));
                // Only these values and the number of attributes must agree; other attribute
                // values may differ between languages.
                frames.Add(($"{name} {tag["link"]} {tag["move"]} {tag["imagelocal"]} {tag["id"]} {tag.Attributes.Count}", line));
            }
        }
        // Jumps wait until the whole page is read, because a place may come after the jump to it.
        foreach (var (name, line) in jumps)
            if (!places.Contains(name)) faults.Add(path, line, $"there is no place '{name}'");
        return frames;
    }

    IEnumerable<string> FaultsOf(string name, QKLTag tag)
    {
        // For 'help/12' this looks up id 12 in the table of help. A link without a slash, or to a
        // place outside Targets, isn't looked up.
        if (tag["link"]?.Split('/') is [var place, var id, ..] && Targets.ContainsKey(place) && id != NoticeBoard.Ranking && !Ids(place).Contains(id))
            yield return $"'{tag["link"]}' leads nowhere";
        if (tag["imagelocal"] is { } picture && !sources.Has($"art/{picture}.svg")) yield return $"there is no picture '{picture}'";
        var rows = tag.Attributes.Where(part => part.Name.StartsWith("row") && part.Name != "rowheight");
        if (name == "table" && rows.Select(row => row.Value.Count(',')).Distinct().Count() > 1) yield return "the rows of a table have different lengths";
    }

    /// <summary>
    /// Parses the table once per place and takes the first field of a row as its id. The place must
    /// be a key of Targets, or the indexer throws.
    /// </summary>
    HashSet<string> Ids(string place) =>
        known.TryGetValue(place, out var ids) ? ids : known[place] = [.. Csv.Parse(sources.Text(Targets[place])).Rows.Select(row => row.Fields[0])];

    /// <summary>
    /// The closing bracket is optional, so an unclosed tag still matches and gets checked.
    /// </summary>
    [GeneratedRegex("""\[(\w*)(?: (\w+='[^']*'))*[^\]]*\]?""")]
    private static partial Regex Bracket();
}
