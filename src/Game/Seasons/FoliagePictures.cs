using System.Text;
using System.Text.RegularExpressions;

namespace Quorvin.Seasons;

/// Maps whose trees blossom in spring and turn red in autumn, made from their pictures of summer.
sealed partial class FoliagePictures : IContentSource
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        if (!ContentFiles.Sources.Any(source => source is FoliagePictures)) ContentFiles.Sources = ContentFiles.Sources.Add(new FoliagePictures());
    }

    public Stream? Open(string path) =>
        Name().Match(path) is { Success: true } name && ContentFiles.Read($"{name.Groups["place"]}.svg") is { } drawing
            ? new MemoryStream(Encoding.UTF8.GetBytes(SeasonMarks.Apply(Encoding.UTF8.GetString(drawing), Enum.Parse<Season>(name.Groups["season"].Value, ignoreCase: true))))
            : null;

    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex(@"^(?<place>art/ui/backgrounds/(?:practice-grounds|town-map(?:-\w+)?))-(?<season>spring|summer|autumn)\.svg$")]
    private static partial Regex Name();
}
