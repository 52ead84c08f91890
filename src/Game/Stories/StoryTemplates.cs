using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.TownMap;

namespace Quorvin.Dirarorev;

/// Templates that scripts name by a number or a place and that nobody has to write: people and backgrounds.
sealed partial class StoryTemplates : IContentSource
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        if (!ContentFiles.Sources.Any(source => source is StoryTemplates)) ContentFiles.Sources = ContentFiles.Sources.Add(new StoryTemplates());
    }

    public Stream? Open(string path)
    {
        string? layout = Person().Match(path) is { Success: true } person
            && CharacterStudio.Game.Kit.Find(PersonIds.Of(int.Parse(person.Groups[1].ValueSpan))) != null
            ? $"""<Object use="Episode/CharaPrefab/Chara" charaId="{person.Groups[1].Value}" />"""
            : Background().Match(path) is { Success: true } place && Picture.Find($"ui/backgrounds/{TownPictures.Of(NameOf(place))}") != null
                ? $"""<Object use="Episode/Prefab/Background" place="{NameOf(place)}" />"""
            : null;
        return layout == null ? null : new MemoryStream(Encoding.UTF8.GetBytes(layout));
    }

    static string NameOf(System.Text.RegularExpressions.Match place) => place.Groups[1].Value.Replace('_', '-');

    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex(@"^layouts/Episode/CharaPrefab/chara(0\d{4})\.xml$")]
    private static partial Regex Person();

    [GeneratedRegex(@"^layouts/Episode/Prefab/BG_(\w+)\.xml$")]
    private static partial Regex Background();
}
