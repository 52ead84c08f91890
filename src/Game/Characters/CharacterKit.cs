using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;
using SkiaSharp;

namespace Quorvin.Characters;

/// The art kit: its drawings, rules and people. Each part is loaded on first use. Thread-safe.
public sealed class CharacterKit
{
    // The digits cover the inner half of a shirt number's outline.
    const float NumberEdge = 8;

    readonly Func<string, Stream?> open;
    readonly ConcurrentDictionary<string, Lazy<Part?>> parts = [];
    readonly Lazy<Dictionary<string, Person>> rivals; // a thousand people, whom many screens never need
    readonly Lazy<string[]> girls;
    readonly Look[] faces; // the faces of the club's members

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

    /// The club's members, the people around the club, and the captains in the stories.
    public IReadOnlyDictionary<string, Person> People { get; }

    /// Finds any person, including the girls of other schools.
    public Person? Find(string id) => People.GetValueOrDefault(id) ?? (id.StartsWith('r') ? rivals.Value.GetValueOrDefault(id) : null);

    /// The ids of all girls of other schools.
    internal string[] Girls => girls.Value;

    internal KitRules Rules { get; }
    internal Palette Palette { get; }

    /// The frames of a small figure's "run", "walk", "swing", "pitch" or, seen from behind the plate, "behind-swing". For a single pose, returns only that.
    public string[] Frames(string motion) =>
        Rules.Sd.Animations.GetValueOrDefault(motion)
        ?? (motion.StartsWith("behind-") ? Rules.Behind.Animations.GetValueOrDefault(motion["behind-".Length..]) : null)
        ?? [motion];

    /// Null when the kit has no such file: many parts exist only for some looks.
    internal Part? Part(string path) => parts.GetOrAdd(path, _ => new(() => Read("art/characters/parts/" + path, Palette))).Value;

    /// Null for the club's own badge, which is part of the drawings.
    internal Part? Badge(string name) => name == Uniform.Home.Badge ? null : Part(Rules.Paths["badge"].Replace("{badge}", name));

    /// A person's default uniform. Most team colors come with a badge.
    internal Uniform UniformOf(Person person) => new(person.Team, person.Badge ?? Rules.Badges.Team.GetValueOrDefault(person.Team, Uniform.Home.Badge));

    /// A person's idle pose. The players of other schools get different poses, so that nine of them don't look alike.
    string EaseOf(Person person) =>
        person.Look.Ease ?? (person.Number is { } number ? Rules.Bust.Ease[(person.School + number) % Rules.Bust.Ease.Length] : Shot.AtEase);

    /// The players of other schools reuse the builds of the club's members.
    internal Build BuildOf(Person person) => person switch
    {
        { Build: { } own } => own,
        { School: > 0, Number: { } number } => Rules.Bust.Builds[(person.School * 3 + number * 5) % Rules.Bust.Builds.Length],
        _ => new(1, 1),
    };

    /// A player of another school combines the eyes of one club member, the mouth of a second
    /// and the brows and cheeks of a third, so that nobody looks the same.
    internal Features FeaturesOf(Person person) => person switch
    {
        { Look.Features: { } own } => own,
        { Number: not null } when faces.Length > 0 => Mix(person.Look.Head, int.Parse(person.Id.AsSpan(1), CultureInfo.InvariantCulture)),
        _ => new(),
    };

    Features Mix(string head, int seed)
    {
        // Mouths are only taken from faces with the same head shape, because chins differ in length.
        var alike = Array.FindAll(faces, face => face.Head == head);
        if (alike.Length == 0) alike = faces;
        var (eyes, mouth, brows) = (alike[seed % alike.Length].Features!, alike[seed / 7 % alike.Length].Features!, faces[seed * 23 % faces.Length].Features!);
        return eyes with
        {
            MouthWidth = mouth.MouthWidth, MouthHeight = mouth.MouthHeight, MouthLower = mouth.MouthLower, Wry = mouth.Wry,
            BrowTilt = brows.BrowTilt, BrowRise = brows.BrowRise,
        };
    }

    /// Replaces a general pose with the person's own version: players have their own ways of resting, waving and cheering.
    internal string ArmsOf(Person person, string pose)
    {
        string ease = EaseOf(person);
        return pose == Shot.AtEase ? ease : person.Number == null ? pose : Rules.Bust.Ways.GetValueOrDefault(pose)?.GetValueOrDefault(ease) ?? pose;
    }

    /// The arm pose that goes with a facial expression in a dialog. Null when the arms don't move.
    public string? GestureOf(string person, string expression) =>
        Find(person) is { Number: not null } player ? Rules.Bust.Gestures.GetValueOrDefault(expression)?.GetValueOrDefault(EaseOf(player)) : null;

    /// How much lower the person's face is than in the drawing, because of her height.
    internal float DropOf(Person person) => (Rules.Bust.Anchor.Ground[1] - Rules.Bust.Anchor.Neck[1]) * (1 - BuildOf(person).Body);

    /// The number on a shirt, centered on the origin.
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
