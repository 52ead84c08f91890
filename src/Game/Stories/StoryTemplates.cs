using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Dirarorev;

/// Templates that scripts name by a number or a place and that nobody has to write: people, what they do in large, and backgrounds.
public sealed partial class StoryTemplates : IContentSource
{
    static readonly string[]
        ThingFolders = ["ui/story/", "ui/training/things/", "ui/items/"],
        HelmetPoses = ["slide", "sprint", "slump", "challenge"],
        // What they do with their hands would lie below the text.
        LowPoses = ["catch-home", "catch-stretch", "catch-dive", "catch-low", "slide", "dive", "on-knees"];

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
            : Action().Match(path) is { Success: true } action ? CloseUp(action.Groups[1].Value, action.Groups[2].Value, action.Groups[3].Value, action.Groups[4].Value)
            : Thing().Match(path) is { Success: true } thing && PictureOf(thing.Groups[1].Value, name => Picture.Find(name) != null) is { } picture
                ? $"""<Object use="Episode/Prefab/Thing" thing.picture="{picture}" />"""
            : Background().Match(path) is { Success: true } place && Picture.Find($"ui/backgrounds/{PlacePictures.Of(NameOf(place))}") != null
                ? $"""<Object use="Episode/Prefab/Background" place="{NameOf(place)}">{Mob(NameOf(place))}</Object>"""
            : null;
        return layout == null ? null : new MemoryStream(Encoding.UTF8.GetBytes(layout));
    }

    /// Where the picture of a thing lies that a script only names.
    public static string? PictureOf(string thing, Predicate<string> exists) => ThingFolders.Select(folder => folder + thing).FirstOrDefault(name => exists(name));

    /// Whoever is there anyway, in groups that a script calls by their numbers.
    static string Mob(string place)
    {
        string[] known = [place, Season().Replace(place, "")];
        return known.FirstOrDefault(name => Layouts.Find($"Episode/Mob/{name}") != null) is { } found ? $"""<Object name="mob" use="Episode/Mob/{found}" />""" : "";
    }

    static string CloseUp(string person, string pose, string expression, string outfit) =>
        $"""<Object use="Episode/Prefab/{(person[0] == 'c' ? "" : "Rival")}CloseUp" figure.person="{person}" figure.pose="{pose}" figure.expression="{expression}" figure.outfit="{outfit}" """
        + (WearFor(pose) is { } wear ? $"""figure.wear="{wear}" """ : "")
        + (LowPoses.Contains(pose) ? """girl.at="12,0" figure.size="885x664" """ : "") + "/>";

    static string? WearFor(string pose) =>
        pose.StartsWith("bat") || HelmetPoses.Contains(pose) ? "helmet" : pose is "cap" or "run-third" ? null : "cap";

    static string NameOf(System.Text.RegularExpressions.Match place) => place.Groups[1].Value.Replace('_', '-');

    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex(@"^layouts/Episode/CharaPrefab/chara(0\d{4})\.xml$")]
    private static partial Regex Person();

    [GeneratedRegex(@"^layouts/Episode/Prefab/CloseUp_(\w+)_([\w-]+)_([a-z]+)_([a-z]+)\.xml$")]
    private static partial Regex Action();

    [GeneratedRegex(@"^layouts/Episode/Prefab/Thing_([\w-]+)\.xml$")]
    private static partial Regex Thing();

    [GeneratedRegex(@"^layouts/Episode/Prefab/BG_(\w+)\.xml$")]
    private static partial Regex Background();

    [GeneratedRegex("(-cloudy|-spring|-summer|-autumn|-winter)+$")]
    private static partial Regex Season();
}
