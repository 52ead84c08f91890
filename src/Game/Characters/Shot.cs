using SkiaSharp;

namespace Quorvin.Characters;

/// What a picture shows: a person by her id in the kit, and how she is seen. Equal shots share one picture.
public sealed record Shot(string Person, View View = View.Bust)
{
    /// The outfit of all plays.
    public const string PlayedIn = "match";

    /// The arms of a standing person who does nothing: each has a way of her own.
    public const string AtEase = "rest";

    /// Arms of a standing person, frame of a small figure ("run-1", "behind-bat"), action of a close-up ("pitch-release").
    public string? Pose { get; init; }
    public string Expression { get; init; } = "normal";

    /// Where eyes or mouth differ from the expression.
    public string? Eyes { get; init; }
    public string? Mouth { get; init; }

    /// Instead of what she usually wears.
    public string? Outfit { get; init; }
    public int? Number { get; init; }

    /// Where something covers half of her number, the rest would look like a stray digit.
    public bool HidesNumber { get; init; }
    public Uniform? Uniform { get; init; }

    /// A cap, helmet or mask to put on.
    public string? Wear { get; init; }

    /// The piece of a standing person that is seen: "standing", or "card", which close-ups made for cards have, too.
    /// A "wide" close-up has room for long hair in the wind.
    public string Crop { get; init; } = "standing";

    /// The piece of that picture which is in sight, where she is larger than the screen. The rest isn't drawn.
    public SKRect? Seen { get; init; }

    /// Turns a small figure or close-up round: to run left, or to bat from the other side. Null is as her hands need it.
    /// A close-up keeps to her hand either way, where the kit has the pose for both.
    public bool? Mirrored { get; init; }

    /// Where a small figure looks, however her pose has it: -1 is to the left of the picture, 1 to the right.
    /// A standing girl turns her head there.
    public int? Gaze { get; init; }

    /// A small figure whose head follows something in the sky.
    public bool LooksUp { get; init; }
    public Layer Layer { get; init; }

    /// What falls on her: an evening sun, a night. White changes nothing.
    public SKColor Light { get; init; } = SKColors.White;
    public Backlight? Backlight { get; init; }

    /// Her shadow against the light. Only in a clear one her face is seen.
    public SKColor? Shadow { get; init; }
    public bool HidesFace => Shadow is { Alpha: 255 };

    /// Nobody laughs or shouts on while others have their say, and a surprise is over after a line of theirs.
    public Shot Listening(int lines) => Expression switch
    {
        "laugh" => this with { Eyes = "normal", Mouth = "normal" },
        "shout" => this with { Expression = "serious" },
        "wail" => this with { Expression = "sad" },
        "gasp" when lines == 1 => this with { Expression = "surprised" },
        "surprised" or "gasp" when lines > 1 => this with { Expression = "normal" },
        _ => this,
    };

    /// With the face that goes with her words; null when she says nothing.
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

    /// The same picture of somebody else, in the uniform of her school.
    public Shot Of(ICharacter? player) => this with { Person = PersonIds.Of(player), Uniform = player?.Uniform };

    /// The same in a match, where everybody wears a uniform.
    public Shot Of(ICharacter? player, bool isOwn) =>
        this with { Person = PersonIds.Of(player), Uniform = Uniform.Of(player, isOwn), Outfit = PlayedIn };
}
