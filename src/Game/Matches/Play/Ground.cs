namespace Quorvin.Match.Game.Play;

using System.Collections;
using Quorvin.Scene;
using Quorvin.Seasons;
using SkiaSharp;

/// The ground on which the match is played, for every weather.
public sealed class Ground : Component
{
    const string Dry = "#D49D6D", Rain = "#A3B0BF", Clouds = "#DBE2E9", Afternoon = "#FFEFD9", Evening = "#FBDCC0", Blue = "#1479DA";

    // The color of the ground at the lower edge and the light on the crowd, by a part of the picture's name.
    static readonly (string Name, string Color, string Light)[] Tones =
    [
        ("national-stadium.rain", "#7F624F", Rain), ("national-stadium.cloudy", "#A77E5C", Clouds),
        ("national-stadium.afternoon", "#C38252", Afternoon), ("national-stadium.evening", "#C37E4E", Evening), ("national-stadium", "#C38654", "white"),
        (".rain", "#8A705D", Rain), (".cloudy", "#B6906E", Clouds), (".afternoon", "#D39966", Afternoon), (".evening", "#CC885C", Evening),
    ];

    // The color of the sky at the upper edge, by the light on the crowd.
    static readonly Dictionary<string, string> Skies = new() { [Rain] = "#6F7F93", [Clouds] = "#8FA6BD", [Afternoon] = "#2868C1", [Evening] = "#44509F" };

    const float SkyHeight = 90;

    /// How much of the picture is above the screen.
    public const float Top = 82;

    /// The left edge of everything that rises above the lower edge of the sky.
    public const float Board = 490;

    const float FenceFoot = 288, WallTop = 247, Dusk = 5, Shades = 50;

    // In close views, players keep this share of their own colors. Rain makes faces cooler, but not darker.
    const float OwnColors = 0.65f;
    const string RainNearby = "#D7E2F0";

    // The wall in the middle, from below the scoreboard down to its foot.
    static readonly SKRect Wall = new(446, 244, 834, 283.2f);

    /// The light changes in small steps that nobody notices, so that most frames have nothing to redraw.
    public static readonly Curve ByShades = new(way => MathF.Floor(way * Shades) / Shades);

    static readonly float[] Sizes = [1, .. FieldEye.Steps];

    // In a wide window, the mirrored picture continues the field on both sides, with more ground in front of it.
    [Layout] readonly Image middle = null!, left = null!, right = null!, leftGround = null!, rightGround = null!;

    /// In a tall window, these add more sky and more ground.
    [Layout] readonly Shape sky = null!, skyEdge = null!, clay = null!, edge = null!;
    [Layout] readonly SceneObject rain = null!, rainLight = null!, largeScreen = null!;
    [Layout] readonly Crowd crowd = null!;

    // Nobody reads this, but it keeps all sizes in memory. A picture itself only keeps those that were shown lately.
    Task<SKImage[]>? enlarged;

    /// The picture from before the light changed.
    [Layout] readonly Image before = null!;

    protected override void OnCreated()
    {
        rain.Active = MatchCommonBg.SkyOf(Context.GameData?.weather ?? 0) == MatchCommonBg.CompressedWeather.Rainy;
        largeScreen.Active = IsNational; // surrounds the scoreboard, which is the same in all stadiums
        (var field, rainLight.Active) = MatchCommonBg.FieldNow;
        Show(PartsOf(field));
        foreach (var (part, color) in Around(field)) part.Color = color;
        Surround((World.View, false));
        Watch(() => (World.View, Context.Cameras?.GamePlayCamera.Zoom < 1), Surround);
        Watch(() => MatchCommonBg.LightNow, _ => Run(Change()));
    }

    // Hidden parts are switched off, because workers would draw them, too.
    void Surround((SKRect Window, bool IsFarther) view) =>
        leftGround.Object.Active = rightGround.Object.Active = view.IsFarther || view.Window.Width > Screen.Width;

    public static bool IsNational => Context.GameData?.stadiumId == SharedConstants.I.match.stadiums.national;

    /// The light on the crowd in front of this field.
    public static SKColor LightOn(Picture? field) => ToneOf(field).Light;

    /// The light on players in close views.
    public static SKColor LightOnPlayers
    {
        get
        {
            var (ground, needsTint) = MatchCommonBg.FieldNow;
            var light = LightOn(ground);
            return needsTint || light == Theme.Color(Rain) ? Theme.Color(RainNearby) : light.Toward(SKColors.White, OwnColors);
        }
    }

    /// The color of the sky above the picture.
    public static SKColor HeightsOf(Picture? field) => ToneOf(field).Sky;

    /// A piece of the wall behind the field, drawn for any size.
    public static Picture? WallOf(Picture? field) =>
        field != null && ContentFiles.Read(field.Name) is { } drawing ? Picture.FromSvg(field.Name, drawing, Wall) : null;

    /// The sky above everything on the field.
    /// <param name="width">Measured from the left.</param>
    public static Picture? SkyOf(Picture? field, float width) =>
        field != null && ContentFiles.Read(field.Name) is { } drawing ? Picture.FromSvg(field.Name, drawing, new(0, 0, width, SkyHeight)) : null;

    /// The other side of the field under the same sky, and its surroundings. Without a picture of their own, these are trees.
    public static (Picture? Ground, Picture? Around) BehindPlate(Picture? field)
    {
        const string Plate = "ui/backgrounds/behind-plate";
        string season = $"-{TimeOfYear.NameOf(MatchCommonBg.SeasonNow)}";
        string[] name = Path.GetFileName(field?.Name ?? "").Split('.');
        string place = name[0].Replace("match-ground", "", StringComparison.Ordinal), sky = name.Length > 2 ? $".{name[1]}" : "";
        return (Picture.Find(Plate + season + sky) ?? Picture.Find(Plate + sky) ?? Picture.Find(Plate),
            Picture.Find(Plate + place) ?? Picture.Find($"{Plate}-trees{season}") ?? Picture.Find($"{Plate}-trees"));
    }

    /// Half a screen of the ground that continues the field to the left (-1) or right (1).
    public static Picture? Beside(Picture? field, int side)
    {
        float left = side < 0 ? -Screen.Width / 2 : Screen.Width;
        return field != null && ContentFiles.Read(field.Name) is { } drawing
            ? Picture.FromSvg(field.Name, drawing, new(left, GroundTop, left + Screen.Width / 2, Screen.Height)) : null;
    }

    /// The wall of the national stadium has text on it, which mustn't be mirrored.
    static float GroundTop => IsNational ? WallTop : FenceFoot;

    /// The pictures don't reach the lower edge of the window, nor the upper edge of a tall one.
    (Shape Part, SKColor Color)[] Around(Picture? field)
    {
        var (ground, _, heights) = ToneOf(field);
        return [(sky, heights), (skyEdge, heights), (clay, ground), (edge, ground)];
    }

    static (SKColor Ground, SKColor Light, SKColor Sky) ToneOf(Picture? field)
    {
        var (_, ground, light) = Array.Find(Tones, tone => field?.Name.Contains(tone.Name) == true);
        return (Theme.Color(ground ?? Dry), Theme.Color(light ?? "white"), Theme.Color(Skies.GetValueOrDefault(light ?? "", Blue)));
    }

    IEnumerator Change()
    {
        var field = MatchCommonBg.FieldNow.Field;
        if (field == middle.Picture) yield break;
        var parts = PartsOf(field);
        yield return Wait.For(Prepare(parts, [1]));
        var gone = middle.Picture;
        (before.Picture, before.Object.Active) = (gone, true);
        // The enlarged pictures of both fields together would take a quarter of the game's memory.
        enlarged = null;
        gone?.LetGo();
        foreach (var (part, picture) in parts) part.Picture = picture;
        var old = before.Get<Group>()!;
        old.Alpha = 1;
        old.FadeTo(0, Dusk).Ease(ByShades).Then(() =>
        {
            before.Object.Active = false;
            if (gone == middle.Picture) return;
            gone?.LetGo();
            enlarged = Prepare(parts, Sizes);
        });
        foreach (var (part, color) in Around(field)) part.ColorTo(color, Dusk).Ease(ByShades);
        crowd.Shine(LightOn(field), Dusk);
    }

    (Image Part, Picture? Picture)[] PartsOf(Picture? field)
    {
        if (field == null || ContentFiles.Read(field.Name) is not { } drawing) return [(middle, field), (left, field), (right, field)];
        float top = GroundTop;
        leftGround.Rect.Height = rightGround.Rect.Height = Screen.Height - top;
        return
        [
            (middle, field), (left, field), (right, field),
            (leftGround, Picture.FromSvg(field.Name, drawing, new(-Screen.Width, top, 0, Screen.Height))),
            (rightGround, Picture.FromSvg(field.Name, drawing, new(Screen.Width, top, 2 * Screen.Width, Screen.Height))),
        ];
    }

    void Show((Image Part, Picture? Picture)[] parts)
    {
        foreach (var (part, picture) in parts) part.Picture = picture;
        enlarged = Prepare(parts, Sizes);
    }

    /// <param name="sizes">The zoom steps in which it will be shown.</param>
    Task<SKImage[]> Prepare((Image Part, Picture? Picture)[] parts, IEnumerable<float> sizes)
    {
        if (!World.Drawn) return Task.FromResult<SKImage[]>([]);
        var view = World.View;
        return Task.WhenAll(parts.Where(at => at.Picture != null)
            .SelectMany(at => sizes.Where(step => IsSeen(at.Part, step)).Select(step => at.Picture!.Prepare(at.Part.Rect.Size * World.PixelScale * step))));

        // In close views only the middle is visible, unless the window is wide.
        bool IsSeen(Image part, float step) => part == middle
            || (part == leftGround || part == rightGround) && (view.Width > Screen.Width || step == 1);
    }
}
