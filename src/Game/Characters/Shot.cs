using SkiaSharp;

namespace Quorvin.Characters;

/// The subject of a picture: a person by her id in the kit, and how she is shown. Equal shots share one picture.
public sealed record Shot(string Person, View View = View.Bust)
{
    /// The outfit for all matches.
    public const string PlayedIn = "match";

    /// The idle pose of a standing person. Each person has her own.
    public const string AtEase = "rest";

    /// The arms of a standing person, the frame of a small figure ("run-1", "behind-bat"), or the action of a close-up ("pitch-release").
    public string? Pose { get; init; }
    public string Expression { get; init; } = "normal";

    /// Set when eyes or mouth differ from the expression.
    public string? Eyes { get; init; }
    public string? Mouth { get; init; }

    /// Replaces her usual clothes.
    public string? Outfit { get; init; }
    public int? Number { get; init; }

    /// Hides a shirt number that is half covered: the rest would look like a stray digit.
    public bool HidesNumber { get; init; }
    public Uniform? Uniform { get; init; }

    /// A cap, helmet or mask to put on.
    public string? Wear { get; init; }

    /// The visible part of a standing person: "standing" or "card", which also exists for
    /// close-ups on cards. "wide" close-ups have room for long hair in the wind.
    public string Crop { get; init; } = "standing";

    /// The part that is visible when she is larger than the screen. The rest isn't drawn.
    public SKRect? Seen { get; init; }

    /// Mirrors a small figure or close-up: to run left, or to bat from the other side. Null chooses by her throwing or
    /// batting hand. A close-up keeps the correct hand either way, if the kit has the pose for both.
    public bool? Mirrored { get; init; }

    /// The direction in which a small figure looks, regardless of her pose: -1 is left in the picture, 1 right. A standing girl turns her head there.
    public int? Gaze { get; init; }

    /// The small figure's head follows something in the sky.
    public bool LooksUp { get; init; }
    public Layer Layer { get; init; }

    /// The color of the light on her, such as evening sun or night. White changes nothing.
    public SKColor Light { get; init; } = SKColors.White;
    public Backlight? Backlight { get; init; }

    /// The color of her silhouette. Her face is visible only through a translucent one.
    public SKColor? Shadow { get; init; }
    public bool HidesFace => Shadow is { Alpha: 255 };

    /// While others speak, she stops laughing or shouting, and a surprised face lasts only for one of their lines.
    public Shot Listening(int lines) => Expression switch
    {
        "laugh" => this with { Eyes = "normal", Mouth = "normal" },
        "shout" => this with { Expression = "serious" },
        "wail" => this with { Expression = "sad" },
        "gasp" when lines == 1 => this with { Expression = "surprised" },
        "surprised" or "gasp" when lines > 1 => this with { Expression = "normal" },
        _ => this,
    };

    /// The face that goes with her words; null when she says nothing.
    public Shot Saying(Mood? mood) => mood switch
    {
        Mood.Calm => this with { Expression = "normal" },
        Mood.Happy => this with { Expression = "laugh" },
        Mood.Sad => this with { Expression = "sad" },
        Mood.Serious => this with { Expression = "serious" },
        Mood.Surprised => this with { Expression = "gasp" },
        Mood.Shy => this with { Expression = "shy" },
        _ => this,
    };

    /// The same picture of another person, in the uniform of her school.
    public Shot Of(ICharacter? player) => this with { Person = PersonIds.Of(player), Uniform = player?.Uniform };

    /// The same picture in a match, where everybody wears a uniform.
    public Shot Of(ICharacter? player, bool isOwn) =>
        this with { Person = PersonIds.Of(player), Uniform = Uniform.Of(player, isOwn), Outfit = PlayedIn };
}
