using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Characters;

/// The contents of kit.json: where the parts of each set of drawings belong. Points and boxes are arrays, as there.
sealed record KitRules(
    KitRules.BustSet Bust, KitRules.SmallSet Sd, KitRules.BehindSet Behind, KitRules.CloseUpSet Closeup,
    Dictionary<string, string> Paths, KitRules.PartList Parts, KitRules.NumberStyles Numbers, Dictionary<string, string> Digits,
    KitRules.PaletteList Palettes, KitRules.BadgeList Badges, KitRules.PeopleList People)
{
    const float Beside = 0.25f;

    /// As a share of its width, how far arms and hair may reach beyond the piece that somebody is placed by.
    public static float Overhang(Shot shot) => shot is { View: View.CloseUp or View.Small, Seen: null } ? Beside : 0;

    /// Ease are the arms of those who have nothing to do. Ways are those with which they wave, cheer or show a glove,
    /// gestures those they speak with, by their faces.
    public sealed record BustSet(
        BustAnchor Anchor, Dictionary<string, Arms> Arms, string[] Ease, Build[] Builds, FacePlaces Face, Dictionary<string, float[]> Crops,
        Dictionary<string, Dictionary<string, string>> Ways, Dictionary<string, Dictionary<string, string>> Gestures);
    /// <param name="Sunk">So much lower than its joint sits the head: her neck looks shorter.</param>
    public sealed record BustAnchor(float[] Neck, float[] Ground, float Sunk);
    /// How far aside of the middle eyes and brows lie and how low, and how low the mouth. On a turned head all lie aside.
    public sealed record FacePlaces(float[] Eye, float[] Brow, float Mouth, float Turned);
    /// The head leans by so many degrees. With a raised hand her hair is behind her shoulders. Number is where each outfit shows it.
    public sealed record Arms(Dictionary<string, NumberPlace>? Number, float[]? Head, float Tilt, string? Prop, string? Expression, bool Raised = false);

    public sealed record SmallSet(float[] Canvas, ChinAnchor Anchor, FacePlaces Face, Dictionary<string, SmallPose> Poses,
        Dictionary<string, string[]> Animations);
    public sealed record ChinAnchor(float[] Chin, float[] Ground);
    /// Sway is how far aside the ends of her hair still are, for each unit below her head.
    public sealed record SmallPose(float X, float Y, float Rotate, float Face, string Facing, Flatten? Flatten, float Sway = 0);
    public sealed record Flatten(float From, float[] Scale, string[] Not);

    public sealed record BehindSet(float[] Canvas, ChinAnchor Anchor, Dictionary<string, BehindPose> Poses, Dictionary<string, string[]> Animations);
    public sealed record BehindPose(float X, float Y, float Rotate, string Head, string Helmet, NumberPlace? Number, float Sway = 0);
    public sealed record NumberPlace(float X, float Y, float Rotate, float[] Scale);

    /// Bodies are drawn larger for their heads than those that stand, by the factor Body.
    public sealed record CloseUpSet(float[] Canvas, float[] Neck, float Body, Dictionary<string, CloseUpPose> Poses)
    {
        /// What a shot sees of the canvas: all, the piece that fits a card, or also what flies out of it at its sides.
        public float[] Piece(Shot shot) =>
            shot.Crop == "card" && Poses.GetValueOrDefault(shot.Pose ?? "")?.Card is { } card ? card
            : shot.Crop == "wide" ? [Canvas[0] * -Beside, 0, Canvas[0] * (1 + 2 * Beside), Canvas[1]] : [0, 0, .. Canvas];
    }

    /// Hand is the one she throws with, where she holds a glove or the ball while she looks at somebody.
    public sealed record CloseUpPose(
        float X, float Y, float Rotate, float Scale, string Facing, string? Gear, string Hair, Dictionary<string, NumberPlace>? Number,
        float[]? Card, bool Bare, string? Hand);

    /// An expression of which some part has no drawing of its own is like another one there.
    public sealed record PartList(string[] BackOnRight, Dictionary<string, Accessory> Accessories, Dictionary<string, string>? Like = null);
    public sealed record Accessory(string Layer, bool CutsHair, string[] Excludes, Dictionary<string, string>? Back);
    public sealed record PeopleList(MascotSet Mascot);
    public sealed record MascotSet(Dictionary<string, float[]> Crops);
    public sealed record BadgeList(Dictionary<string, string> Team);

    public sealed record NumberStyles(float[] DigitBox, float Gap)
    {
        /// By outfit.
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
