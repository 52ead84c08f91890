using System.Text.Json;
using System.Text.RegularExpressions;
using Quorvin.Manager;

namespace Quorvin.Pack;

/// Checks that every sound and piece of music in a layout exists.
sealed partial class SoundCheck(SourceFiles sources)
{
    public static IEnumerable<string> Sheets(SourceFiles sources) => sources.Below("sound", "/cues.json");

    public static HashSet<string> Cues(SourceFiles sources) =>
        [.. Sheets(sources).SelectMany(path => JsonDocument.Parse(sources.Bytes(path)).RootElement.EnumerateObject().Select(cue => cue.Name))];

    public Job Job()
    {
        string[] layouts = [.. sources.Below(LayoutFiles.Folder, ".xml")];
        return new("sounds", [.. layouts, .. Sheets(sources)],
            faults => new Names(sources, "sound", new HashSet<string>([.. Cues(sources), .. Enum.GetNames<Sound>()])).Check(layouts, Use(), faults));
    }

    // As a value of a component, or in an animation.
    [GeneratedRegex("""(?:[\s.](?:\w*[bB]gmId|cue)="|\bPlaySE )([^"\s]+)""")]
    private static partial Regex Use();
}
