using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;
using SkiaSharp;

namespace Quorvin.Characters;

/// The art kit: its drawings, rules and people. Each part is read when somebody first wears it, from any thread.
public sealed class CharacterKit
{
    // As wide as the edge of a shirt number is, of which the digits cover half.
    const float NumberEdge = 8;

    readonly Func<string, Stream?> open;
    readonly ConcurrentDictionary<string, Lazy<Part?>> parts = [];
    readonly Lazy<Dictionary<string, Person>> rivals; // a thousand, whom many screens never show
    readonly Lazy<string[]> girls;
    readonly Look[] faces; // of the club

    /// The function opens a file of the content by its path.
    public CharacterKit(Func<string, Stream?> open)
    {
        this.open = open;
        using var rules = open("art/characters/kit.json") ?? throw new FileNotFoundException("There is no art/characters/kit.json");
        Rules = JsonSerializer.Deserialize(rules, KitJson.Default.KitRules)!;
        Palette = new(Rules.Palettes);
        People = new[] { "art/characters/characters.json", "art/characters/others.json", "story/guests.json" }.SelectMany(Read).ToDictionary(p => p.Id);
        faces = [.. People.Values.Where(person => person.Id.StartsWith('c') && person.Look.Features != null).Select(person => person.Look)];
        rivals = new(() => Read("art/characters/girls.json").ToDictionary(p => p.Id));
        girls = new(() => [.. rivals.Value.Keys]);
    }

    /// The club, the people around it and the captains of the stories.
    public IReadOnlyDictionary<string, Person> People { get; }

    /// Any of these, or a girl of another school.
    public Person? Find(string id) => People.GetValueOrDefault(id) ?? (id.StartsWith('r') ? rivals.Value.GetValueOrDefault(id) : null);

    /// The ids of all girls of other schools.
    internal string[] Girls => girls.Value;

    internal KitRules Rules { get; }
    internal Palette Palette { get; }

    /// The frames of a small figure's "run", "walk", "swing", "pitch" or, seen from behind the plate, "behind-swing"; a pose on its own is its only frame.
    public string[] Frames(string motion) =>
        Rules.Sd.Animations.GetValueOrDefault(motion)
        ?? (motion.StartsWith("behind-") ? Rules.Behind.Animations.GetValueOrDefault(motion["behind-".Length..]) : null)
        ?? [motion];

    /// Null when the kit has no such file: many parts exist for some looks only.
    internal Part? Part(string path) => parts.GetOrAdd(path, _ => new(() => Read("art/characters/parts/" + path, Palette))).Value;

    /// Null for the club's own, which the parts have on them.
    internal Part? Badge(string name) => name == Uniform.Home.Badge ? null : Part(Rules.Paths["badge"].Replace("{badge}", name));

    /// What somebody wears when nobody says anything else. Colours have a badge that usually comes with them.
    internal Uniform UniformOf(Person person) => new(person.Team, person.Badge ?? Rules.Badges.Team.GetValueOrDefault(person.Team, Uniform.Home.Badge));

    /// How somebody stands who has nothing to do. The players of other schools take turns, so that nine of them differ.
    string EaseOf(Person person) =>
        person.Look.Ease ?? (person.Number is { } number ? Rules.Bust.Ease[(person.School + number) % Rules.Bust.Ease.Length] : Shot.AtEase);

    /// The players of other schools take turns with the builds of the club, too.
    internal Build BuildOf(Person person) => person switch
    {
        { Build: { } own } => own,
        { School: > 0, Number: { } number } => Rules.Bust.Builds[(person.School * 3 + number * 5) % Rules.Bust.Builds.Length],
        _ => new(1, 1),
    };

    /// A player of another school has the eyes of one in the club, the mouth of a second and the brows and cheeks of a third: she is nobody's twin.
    internal Features FeaturesOf(Person person) => person switch
    {
        { Look.Features: { } own } => own,
        { Number: not null } when faces.Length > 0 => Mix(person.Look.Head, int.Parse(person.Id.AsSpan(1), CultureInfo.InvariantCulture)),
        _ => new(),
    };

    Features Mix(string head, int seed)
    {
        // A mouth that fits a long chin would hang from a short one.
        var alike = Array.FindAll(faces, face => face.Head == head);
        if (alike.Length == 0) alike = faces;
        var (eyes, mouth, brows) = (alike[seed % alike.Length].Features!, alike[seed / 7 % alike.Length].Features!, faces[seed * 23 % faces.Length].Features!);
        return eyes with
        {
            MouthWidth = mouth.MouthWidth, MouthHeight = mouth.MouthHeight, MouthLower = mouth.MouthLower, Wry = mouth.Wry,
            BrowTilt = brows.BrowTilt, BrowRise = brows.BrowRise,
        };
    }

    /// The arms that somebody has for a pose: at ease, waving or cheering a player is herself.
    internal string ArmsOf(Person person, string pose)
    {
        string ease = EaseOf(person);
        return pose == Shot.AtEase ? ease : person.Number == null ? pose : Rules.Bust.Ways.GetValueOrDefault(pose)?.GetValueOrDefault(ease) ?? pose;
    }

    /// What a player does with her arms while she says something with that face. Null when she keeps them still.
    public string? GestureOf(string person, string expression) =>
        Find(person) is { Number: not null } player ? Rules.Bust.Gestures.GetValueOrDefault(expression)?.GetValueOrDefault(EaseOf(player)) : null;

    /// How much lower than drawn the face of somebody is who stands there, since she is small.
    internal float DropOf(Person person) => (Rules.Bust.Anchor.Ground[1] - Rules.Bust.Anchor.Neck[1]) * (1 - BuildOf(person).Body);

    /// The number of a shirt, centred on the origin.
    internal Part? Number(string outfit, int? number) =>
        number == null ? null : parts.GetOrAdd($"{outfit} {number}", _ => new(() => Digits(outfit, $"{number}"))).Value;

    Part? Digits(string outfit, string number)
    {
        if (Rules.Numbers.For(outfit) is not { } style) return null;
        float step = Rules.Numbers.DigitBox[0] + Rules.Numbers.Gap, left = (Rules.Numbers.Gap - number.Length * step) / 2;
        var paths = number.Select((digit, i) =>
        {
            var path = SKPath.ParseSvgPathData(Rules.Digits[$"{digit}"]);
            path.Transform(SKMatrix.CreateTranslation(left + i * step, -Rules.Numbers.DigitBox[1] / 2));
            return path;
        }).ToArray();
        return new([
            .. paths.Select(path => new Stroke(path, Palette.Ink(style.Stroke), null, NumberEdge)),
            .. paths.Select(path => new Stroke(path, Palette.Ink(style.Fill)))]);
    }

    Part? Read(string path, Palette palette)
    {
        using var file = open(path);
        if (file == null) return null;
        try
        {
            return PartReader.Read(file, palette);
        }
        catch (InvalidDataException e)
        {
            Log.Error($"{path}:{e.Message}");
            return null;
        }
    }

    Person[] Read(string path)
    {
        using var file = open(path);
        return file == null ? [] : JsonSerializer.Deserialize(file, KitJson.Default.PersonArray)!;
    }
}
