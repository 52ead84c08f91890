using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Characters;

/// The contents of kit.json: where the parts of each set of drawings belong. Points and boxes are arrays, as in the file.
sealed record KitRules(
    KitRules.BustSet Bust, KitRules.SmallSet Sd, KitRules.BehindSet Behind, KitRules.CloseUpSet Closeup,
    Dictionary<string, string> Paths, KitRules.PartList Parts, KitRules.NumberStyles Numbers, Dictionary<string, string> Digits,
    KitRules.PaletteList Palettes, KitRules.BadgeList Badges, KitRules.PeopleList People)
{
    const float Beside = 0.25f;

    /// How far arms and hair may extend beyond the part by which a person is placed, as a fraction of its width.
    public static float Overhang(Shot shot) => shot is { View: View.CloseUp or View.Small, Seen: null } ? Beside : 0;

    /// Ease contains the idle arm poses, Ways each person's way to wave, cheer or show a
    /// glove, and Gestures the arm poses for speaking, by facial expression.
    public sealed record BustSet(
        BustAnchor Anchor, Dictionary<string, Arms> Arms, string[] Ease, Build[] Builds, FacePlaces Face, Dictionary<string, float[]> Crops,
        Dictionary<string, Dictionary<string, string>> Ways, Dictionary<string, Dictionary<string, string>> Gestures);
    /// <param name="Sunk">How far the head sits below its joint, which makes the neck look shorter.</param>
    public sealed record BustAnchor(float[] Neck, float[] Ground, float Sunk);
    /// The horizontal distance of eyes and brows from the center, their height, and that of the mouth. On a turned head all move to the side.
    public sealed record FacePlaces(float[] Eye, float[] Brow, float Mouth, float Turned);
    /// The head leans by this many degrees. With a raised hand, her hair is behind her shoulders. Number is the place of the shirt number for each outfit.
    public sealed record Arms(Dictionary<string, NumberPlace>? Number, float[]? Head, float Tilt, string? Prop, string? Expression, bool Raised = false);

    public sealed record SmallSet(float[] Canvas, ChinAnchor Anchor, FacePlaces Face, Dictionary<string, SmallPose> Poses,
        Dictionary<string, string[]> Animations);
    public sealed record ChinAnchor(float[] Chin, float[] Ground);
    /// Sway is how far the ends of her hair move sideways, for each unit below her head.
    public sealed record SmallPose(float X, float Y, float Rotate, float Face, string Facing, Flatten? Flatten, float Sway = 0);
    public sealed record Flatten(float From, float[] Scale, string[] Not);

    public sealed record BehindSet(float[] Canvas, ChinAnchor Anchor, Dictionary<string, BehindPose> Poses, Dictionary<string, string[]> Animations);
    public sealed record BehindPose(float X, float Y, float Rotate, string Head, string Helmet, NumberPlace? Number, float Sway = 0);
    public sealed record NumberPlace(float X, float Y, float Rotate, float[] Scale);

    /// Body is the factor by which bodies are larger, relative to their heads, than those of standing people.
    public sealed record CloseUpSet(float[] Canvas, float[] Neck, float Body, Dictionary<string, CloseUpPose> Poses)
    {
        /// The part of the canvas that a shot shows: everything, the part that fits a card, or a wider one for hair and arms.
        public float[] Piece(Shot shot) =>
            shot.Crop == "card" && Poses.GetValueOrDefault(shot.Pose ?? "")?.Card is { } card ? card
            : shot.Crop == "wide" ? [Canvas[0] * -Beside, 0, Canvas[0] * (1 + 2 * Beside), Canvas[1]] : [0, 0, .. Canvas];
    }

    /// Hand is the throwing hand in poses in which she holds a glove or the ball while she looks at somebody.
    public sealed record CloseUpPose(
        float X, float Y, float Rotate, float Scale, string Facing, string? Gear, string Hair, Dictionary<string, NumberPlace>? Number,
        float[]? Card, bool Bare, string? Hand);

    /// An expression without a drawing of its own for some part uses that of another expression.
    public sealed record PartList(string[] BackOnRight, Dictionary<string, Accessory> Accessories, Dictionary<string, string>? Like = null);
    public sealed record Accessory(string Layer, bool CutsHair, string[] Excludes, Dictionary<string, string>? Back);
    public sealed record PeopleList(MascotSet Mascot);
    public sealed record MascotSet(Dictionary<string, float[]> Crops);
    public sealed record BadgeList(Dictionary<string, string> Team);

    public sealed record NumberStyles(float[] DigitBox, float Gap)
    {
        /// Keyed by outfit.
        [JsonExtensionData] public Dictionary<string, JsonElement> Outfits { get; set; } = [];

        public NumberStyle? For(string outfit) =>
            Outfits.TryGetValue(outfit, out var style) ? style.Deserialize(KitJson.Default.NumberStyle) : null;
    }

    public sealed record NumberStyle(string Fill, string Stroke);

    public sealed record PaletteList(
        Dictionary<string, string> Fixed, Dictionary<string, Dictionary<string, string>> Team, Dictionary<string, Dictionary<string, string>> Hair,
        Dictionary<string, Dictionary<string, string>> Eye, Dictionary<string, Dictionary<string, string>> Skin,
        Dictionary<string, Dictionary<string, string>> Accent);
}
