/*
 * Builds a CharacterStudio whose art files exist only in memory. Studio hands it a function from
 * path to stream: the kit's rules and the list of people are answered by exact path, and other
 * paths by their last segment, first from the caller's replacements and then from Parts. The
 * drawings are plain squares with color placeholders such as {hair}, which the palettes in Rules
 * give values for. A test can therefore work out from the coordinates which color a pixel should
 * have.
 */
using System.Text;
using System.Text.Json;

namespace Quorvin.Characters;

/// A kit of colored squares on a canvas of 100 x 100, small enough to know the color of every pixel.
static class SquareKit
{
    /// <summary>
    /// The four differ in as little as possible, so that a difference between two pictures has one
    /// cause. Against ann, bea has gold hair and a cap, kid has a build of her own and eve a
    /// feature. The number and the throwing hand are given for ann alone.
    /// </summary>
    const string People = """
        [{"id": "ann", "number": 1, "throws": "L", "look": {"head": "a", "back": "a", "front": "a", "eyes": "a", "brows": "a", "mouth": "a", "cheeks": "a",
          "hair": "red", "eye": "blue", "skin": "fair", "accent": "plain", "arms": "rest", "accessories": []}},
         {"id": "bea", "look": {"head": "a", "back": "a", "front": "a", "eyes": "a", "brows": "a", "mouth": "a", "cheeks": "a",
          "hair": "gold", "eye": "blue", "skin": "fair", "accent": "plain", "arms": "rest", "accessories": ["cap"]}},
         {"id": "kid", "build": {"head": 1, "body": 0.5}, "look": {"head": "a", "back": "a", "front": "a", "eyes": "a", "brows": "a", "mouth": "a", "cheeks": "a",
          "hair": "red", "eye": "blue", "skin": "fair", "accent": "plain", "arms": "rest", "accessories": []}},
         {"id": "eve", "look": {"head": "a", "back": "a", "front": "a", "eyes": "a", "brows": "a", "mouth": "a", "cheeks": "a",
          "hair": "red", "eye": "blue", "skin": "fair", "accent": "plain", "arms": "rest", "accessories": [], "features": {"lower": 8}}}]
        """;

    /// <summary>
    /// The outermost brace stays open here, because Studio appends the "paths" member and the
    /// closing brace. An entry added at the end must therefore leave out both that brace and a
    /// trailing comma. The digit 1 is the one digit with a shape, which is enough for ann's number;
    /// it fills x 26 to 52 of a box 52 wide.
    /// </summary>
    const string Rules = """
        {
          "bust": {"anchor": {"neck": [50, 60], "ground": [50, 100]}, "tilt": {"pivot": [50, 60]}, "arms": {"glove": {"number": {"match": {"x": 25, "y": 75, "rotate": 0, "scale": [0.2, 0.2]}}}},
            "ease": ["rest", "hip"], "ways": {"cheer": {"hip": "hip"}}, "face": {"eye": [15, 35], "brow": [15, 25], "mouth": 53}, "crops": {"standing": [0, 0, 100, 100], "card": [0, 0, 100, 100]}},
          "sd": {"canvas": [100, 100], "anchor": {"chin": [50, 60], "ground": [50, 100]}, "face": {"eye": [10, 36], "brow": [10, 30], "mouth": 50, "turned": 0}, "animations": {}, "poses": {
            "run-1": {"x": 50, "y": 60, "facing": "right"}, "throw": {"x": 50, "y": 60, "facing": "right"}}},
          "behind": {"canvas": [100, 100], "anchor": {"chin": [50, 60], "ground": [50, 100]}, "animations": {}, "poses": {
            "behind-wait": {"x": 50, "y": 60, "head": "a", "helmet": "a", "number": {"x": 25, "y": 75, "rotate": 0, "scale": [0.2, 0.2]}}}},
          "closeup": {"canvas": [100, 100], "neck": [50, 60], "body": 1, "poses": {
            "catch-fly": {"x": 50, "y": 60, "rotate": 0, "scale": 1, "facing": "right", "hair": "fly", "bare": true, "card": [0, 0, 50, 50]},
            "catch-fly-left": {"x": 60, "y": 60, "rotate": 0, "scale": 1, "facing": "right", "hair": "fly"},
            "show-ball": {"x": 60, "y": 60, "rotate": 0, "scale": 1, "facing": "right", "hair": "normal", "hand": "R"}}},
          "parts": {"backOnRight": [], "accessories": {"cap": {"layer": "top", "excludes": []}}}, "people": {"mascot": {"crops": {}}},
          "numbers": {"digitBox": [52, 84], "gap": 9, "match": {"fill": "{white}", "stroke": "{white}"}},
          "digits": {"1": "M26 0h26v84h-26Z"},
          "badges": {"team": {"rivals": "star"}},
          "palettes": {
            "fixed": {"white": "#ffffff"}, "team": {"home": {"team": "#000080"}, "rivals": {"team": "#800000"}},
            "hair": {"red": {"hair": "#ff0000"}, "gold": {"hair": "#ffcc00"}}, "eye": {"blue": {"eye": "#0000ff"}},
            "skin": {"fair": {"skin": "#ffe0d0"}}, "accent": {"plain": {}}}
        """;

    /// <summary>
    /// The squares overlap on purpose, so a pixel tells which part lies on top. The head covers x
    /// 20 to 70 and y 10 to 60, and the front hair x 20 to 44 and y 10 to 34 of it: (25, 15) can
    /// show hair over skin, while (60, 20) has no front hair. The badge group on bustBody lands at
    /// x 40 to 50 and y 80 to 90. Moving a square changes what tests can expect at such points.
    /// </summary>
    static readonly Dictionary<string, string> Parts = new()
    {
        ["hairBack"] = Square("{hair}", 10, 0, 80),
        ["bustBody"] = Square("{team}", 20, 60, 40, $"""<g class="badge" transform="translate(40 80) scale(1 1)">{Path("{white}", 0, 0, 10)}</g>"""),
        ["sdBody"] = Square("{team}", 0, 60, 40),
        ["behindBody"] = Square("{team}", 0, 60, 40),
        ["head"] = Square("{skin}", 20, 10, 50),
        ["eyes"] = Square("{eye}", 30, 30, 10),
        ["mouth"] = Square("{white}", 40, 50, 6),
        ["hairFront"] = Square("{hair}", 20, 10, 24),
        ["turnHairFly"] = Square("{hair}", 0, 0, 9),
        ["closeupOver"] = Square("{team}", 30, 30, 10),
        ["badge"] = Square("{team}", 0, 0, 4),
    };

    /// <summary>
    /// A replacement matches when the path ends in a slash and its Part, so Part may include a
    /// folder, such as "rest/bustBody", to change one arm pose. Without a match, FirstOrDefault
    /// gives a tuple of nulls, and the lookup goes on to Parts.
    /// </summary>
    public static CharacterStudio Studio(int mostKept = 100, params (string Part, string Svg)[] changed) => new(() => new(path =>
    {
        // The two JSON files come first, so a replacement can't take their place. bustBody is the
        // one part with a folder for the arms in its path; Parts ignores folders, so all arm poses
        // get the same square.
        string? text = path switch
        {
            "art/characters/kit.json" => $"{Rules}, \"paths\": {JsonSerializer.Serialize(Paths.ToDictionary(key => key, key => key == "bustBody" ? "{arms}/bustBody" : key))}}}",
            "art/characters/characters.json" => People,
            _ => changed.FirstOrDefault(part => path.EndsWith('/' + part.Part)).Svg ?? Parts.GetValueOrDefault(path.Split('/')[^1]),
        };
        // Null reports a file that doesn't exist. Each call makes a new stream, so a reader may
        // dispose of the one it got.
        return text == null ? null : new MemoryStream(Encoding.UTF8.GetBytes(text));
    }), mostKept);

    /// <summary>
    /// Names listed here without a drawing in Parts, such as "cheeks" or "feeling", are known to
    /// the kit but have no file unless a test supplies one.
    /// </summary>
    static readonly string[] Paths =
        ["hairBack", "hairBackOver", "head", "hairShadow", "hairFront", "cheeks", "eyes", "brows", "mouth", "accessory",
         "bustBody", "sdBody", "sdOver", "behindBody", "behindHead", "behindHair", "behindHelmet", "badge",
         "closeupBody", "closeupOver", "turnHairFly", "feeling"];

    public static string Square(string color, int left, int top, int size, string more = "") =>
        $"""<svg xmlns="http://www.w3.org/2000/svg">{Path(color, left, top, size)}{more}</svg>""";

    /// <summary>
    /// Draws with relative steps: left 30, top 30 and size 10 give "M30 30h10v10h-10Z", which
    /// covers 30 to 40 both ways. The size must be positive, since a minus sign is written before
    /// it.
    /// </summary>
    static string Path(string color, int left, int top, int size) => $"""<path d="M{left} {top}h{size}v{size}h-{size}Z" fill="{color}"/>""";
}
