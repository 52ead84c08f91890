/*
 * Answers requests for certain layout paths with XML that is built from the path itself. Serve
 * registers one instance as a content source at startup; Open then asks LayoutOf, which tries one
 * pattern after another and fills a short layout with the captured names. A path that fits no
 * pattern, or whose person, thing or place isn't known, gives null.
 */
using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Dirarorev;

/// Generated templates that scripts find by a number or a place: people, close-ups, objects and places.
public sealed partial class StoryTemplates : IContentSource
{
    /// <summary>
    /// The order of ThingFolders is the order of the search: a picture in the story folder wins
    /// over one of the same name among the items.
    /// </summary>
    static readonly string[]
        ThingFolders = ["ui/story/", "ui/training/things/", "ui/items/"],
        Rooms = ["clubroom", "classroom", "corridor", "gym", "dugout", "training-room"],       // places without a view of the sky
        HelmetPoses = ["slide", "sprint", "slump", "challenge"],
        // In these poses the hands would be hidden behind the text.
        LowPoses = ["catch-home", "catch-stretch", "catch-dive", "catch-low", "slide", "dive", "on-knees", "read", "grass"],
        // These are drawn only down to the thighs, so they have to touch the edge of the screen.
        CutPoses = ["catch-home", "catch-stretch", "on-knees"];

    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        // Keeps a second run of the startup step from adding another instance.
        if (!ContentFiles.Sources.Any(source => source is StoryTemplates)) ContentFiles.Sources = ContentFiles.Sources.Add(new StoryTemplates());
    }

    public Stream? Open(string path) => LayoutOf(path) is { } layout ? new MemoryStream(Encoding.UTF8.GetBytes(layout)) : null;

    static string? LayoutOf(string path)
    {
        // The number is parsed for the lookup, so 01234 becomes 1234, but the layout gets the
        // digits with their leading zero.
        if (Person().Match(path) is { Success: true } person && CharacterStudio.Game.Kit.Find(PersonIds.Of(int.Parse(person.Groups[1].ValueSpan))) != null)
            return $"""<Object use="Episode/CharaPrefab/Chara" charaId="{person.Groups[1].Value}" />""";
        // Unlike people, things and places, close-ups aren't looked up first: a path of the right
        // form always gives a layout.
        if (Action().Match(path) is { Success: true, Groups: var told }) return CloseUp(told[1].Value, told[2].Value, told[3].Value, told[4].Value);
        if (HighPoint().Match(path) is { Success: true } moment) return Moment(moment.Groups);
        if (Thing().Match(path) is { Success: true } thing && PictureOf(thing.Groups[1].Value, name => Picture.Find(name) != null) is { } picture)
            return $"""<Object use="Episode/Prefab/Thing" thing.picture="{picture}" />""";
        // The picture is looked up under the name from PlacePictures, but the layout keeps the
        // plain name of the place.
        if (Background().Match(path) is { Success: true } background && NameOf(background) is var place
            && Picture.Find($"ui/backgrounds/{PlacePictures.Of(place)}") != null)
            return $"""<Object use="Episode/Prefab/Background" place="{place}">{Mob(place)}</Object>""";
        return null;
    }

    /// The path of an object's picture, for its name in the scripts.
    public static string? PictureOf(string thing, Predicate<string> exists) =>
        ThingFolders.Select(folder => folder + thing).FirstOrDefault(name => exists(name));

    /// Background people, in groups that scripts select by number.
    static string Mob(string place)
    {
        // The exact place comes first, then the place without its season: "dugout-winter" falls
        // back to the people of "dugout". Without either, the background stays empty.
        string[] known = [place, Season().Replace(place, "")];
        return known.FirstOrDefault(name => Layouts.Find($"Episode/Mob/{name}") != null) is { } found
            ? $"""<Object name="mob" use="Episode/Mob/{found}" />""" : "";
    }

    /// <summary>
    /// A person whose id begins with "c" gets the normal frame, others the one for rivals. CutPoses
    /// is checked before LowPoses because "catch-home" and others are in both, and only the first
    /// match may set girl.at.
    /// </summary>
    static string CloseUp(string person, string pose, string expression, string outfit) =>
        $"""<Object use="Episode/Prefab/{(person[0] == 'c' ? "" : "Rival")}CloseUp" figure.person="{person}" figure.pose="{pose}" """
        + $"""figure.expression="{expression}" figure.outfit="{outfit}" """
        + (WearFor(pose) is { } wear ? $"""figure.wear="{wear}" """ : "")
        + (CutPoses.Contains(pose) ? """girl.at="-105,-52" """ : LowPoses.Contains(pose) ? """girl.at="12,0" figure.size="885x664" """ : "") + "/>";

    static string Moment(GroupCollection told)
    {
        string place = PlacePictures.Of(told[6].Value), time = told[5].Value;
        // The list of rooms has no seasons, so "gym-winter" must lose its ending to count as
        // inside.
        bool isInside = Rooms.Contains(Season().Replace(place, ""));
        // Without a picture for that time the plain one is used; the light below depends on the
        // time either way.
        string picture = Picture.Find($"ui/backgrounds/{place}.{time}") != null ? $"{place}.{time}" : place;
        // The switch binds tighter than the plus signs, so it chooses by time alone. By day it
        // adds nothing.
        return $"""<Object use="Episode/Prefab/Moment" place.picture="ui/backgrounds/{picture}" girl.person="{told[1].Value}" girl.pose="{told[2].Value}" """
            + $"""girl.expression="{told[3].Value}" girl.outfit="{told[4].Value}" """
            + (LowPoses.Contains(told[2].Value) ? """girl.at="120,-62" girl.size="1044x783" """ : "")
            + time switch
            {
                "evening" when isInside => """beams.active="true" air.active="false" girl.light="#FFE2CC" girl.sun="-12" """,
                "night" when isInside => """air.active="false" place.color="#A6AEE0" girl.light="#E2E6FA" """,
                "evening" => """rays.active="false" sun.active="true" air.kind="petals" girl.light="#FFE2CC" girl.sun="-12" """,
                "night" => """rays.active="false" air.kind="fireflies" place.color="#7C86C8" girl.light="#CED4F0" """,
                _ => "",
            } + "/>";
    }

    /// <summary>
    /// Null leaves the attribute out of the layout. "bat" is compared as a beginning, so every pose
    /// that starts with it gets a helmet, while "slide" gets one through the list and "read" gets a
    /// cap.
    /// </summary>
    static string? WearFor(string pose) =>
        pose.StartsWith("bat") || HelmetPoses.Contains(pose) ? "helmet" : pose is "cap" or "run-third" ? null : "cap";

    /// <summary>
    /// The pattern for backgrounds allows no hyphens, so "training_room" in a path means the place
    /// "training-room".
    /// </summary>
    static string NameOf(System.Text.RegularExpressions.Match place) => place.Groups[1].Value.Replace('_', '-');

    /// <summary>
    /// Generated layouts can be opened but don't appear in listings.
    /// </summary>
    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex(@"^layouts/Episode/CharaPrefab/chara(0\d{4})\.xml$")]
    private static partial Regex Person();

    /// <summary>
    /// The last three parts are pose, expression and outfit. Further underscores belong to the
    /// person, so "a_b_slide_x_y" is the person "a_b" in the pose "slide".
    /// </summary>
    [GeneratedRegex(@"^layouts/Episode/Prefab/CloseUp_(\w+)_([\w-]+)_([a-z]+)_([a-z]+)\.xml$")]
    private static partial Regex Action();

    /// <summary>
    /// Only the place, at the end, may contain underscores, so the parts before it split in just
    /// one way.
    /// </summary>
    [GeneratedRegex(@"^layouts/Episode/Prefab/Moment_([a-z0-9]+)_([a-z-]+)_([a-z]+)_([a-z]+)_(day|evening|night)_([\w-]+)\.xml$")]
    private static partial Regex HighPoint();

    [GeneratedRegex(@"^layouts/Episode/Prefab/Thing_([\w-]+)\.xml$")]
    private static partial Regex Thing();

    [GeneratedRegex(@"^layouts/Episode/Prefab/BG_(\w+)\.xml$")]
    private static partial Regex Background();

    /// <summary>
    /// Removes several endings at once, as in "gym-cloudy-winter", but leaves such a word alone in
    /// the middle of a name.
    /// </summary>
    [GeneratedRegex("(-cloudy|-spring|-summer|-autumn|-winter)+$")]
    private static partial Regex Season();
}
