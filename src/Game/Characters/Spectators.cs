using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// People who watch a match, side by side in strips that can be joined. Neighbors are on different layers, so that not all jump at once.
/// <param name="Row">Each row looks different.</param>
/// <param name="Taken">The fraction of seats that are taken.</param>
/// <param name="Fans">The fraction of spectators in the colors of the school.</param>
/// <param name="Light">The color that the sky casts on them.</param>
/// <param name="IsGlad">Without it, nobody laughs or cheers.</param>
public sealed record Spectators(Uniform School, int Row, float Taken, float Fans, SKColor Light, bool IsGlad)
{
    public const int Layers = 3;

    const int Seats = 30, Most = 96, Rows = 48;
    const long MostPixels = 8 << 20;
    const float Height = 58, Lean = 0.35f, Crouch = 3;

    static readonly Vector2 Size = new(512, 64);

    /// Makes them look distant, so that the players stand out.
    static readonly SKColor Haze = new(0xD5, 0xE8, 0xF8, 0x38);

    static readonly string[]
        InColors = ["track", "festival", "track", "practice"],
        InOwnClothes = ["school", "summer", "school", "summer", "suit", "kid", "apron"],
        Poses = ["stand", "stand", "cheer", "cheer", "bench-1", "jump", "eat"],
        Neighbors = ["o02", "o03", "o09", "o10", "o11"];

    static readonly RecentlyUsed<(Spectators, int Layer), Picture> Strips = new(Most, strip => strip.Bytes, MostPixels);

    public Picture Strip(int layer) => Strips.Get((this, layer),
        _ => new($"spectators {School.Badge} {Row}.{layer}", Size, (width, height) => Draw(layer, width, height), late: true));

    SKImage Draw(int layer, int width, int height)
    {
        var kit = CharacterStudio.Game.Kit;
        var chance = new Random(Row + Rows * School.Badge.Sum(letter => letter));
        float scale = width / Size.X, step = Size.X / Seats;
        var color = SchoolBadge.ColorOf(School, SKColors.White);
        return Pixels.Paint(width, height, canvas =>
        {
            for (int seat = 0; seat < Seats; seat++)
            {
                bool isTaken = chance.NextSingle() < Taken;
                var shot = Somebody(kit, chance);
                float middle = (seat + 0.5f + Lean * (chance.NextSingle() - 0.5f)) * step, top = Crouch * chance.NextSingle();
                if (!isTaken || seat % Layers != layer) continue;
                if (!IsGlad) shot = shot with { Pose = shot.Pose is "cheer" or "jump" ? "stand" : shot.Pose, Expression = "sad" };
                var person = Composer.Compose(kit, shot);
                float wide = Height * person.Box.Width / person.Box.Height;
                using var image = person.Paint((int)(wide * scale), (int)(Height * scale), Layer.Whole, person.Box);
                foreach (float turn in (float[])[-Size.X, 0, Size.X])
                {
                    canvas.DrawImage(image, (middle + turn - wide / 2) * scale, top * scale, SKSamplingOptions.Default);
                    if (shot is { Pose: "cheer", Uniform: not null }) HoldUpScarf(canvas, color, (middle + turn) * scale, top * scale, scale);
                }
            }
            canvas.DrawColor(Haze, SKBlendMode.SrcATop);
            canvas.DrawColor(Light, SKBlendMode.Modulate);
        });
    }

    /// The scarf is white with stripes in the school's color.
    static void HoldUpScarf(SKCanvas canvas, SKColor color, float middle, float top, float scale)
    {
        using var paint = new SKPaint { Color = SKColors.White };
        canvas.DrawRect(middle - 13 * scale, top, 26 * scale, 8 * scale, paint);
        paint.Color = color;
        foreach (int left in (int[])[-13, -3, 7]) canvas.DrawRect(middle + left * scale, top, 6 * scale, 8 * scale, paint);
    }

    Shot Somebody(CharacterKit kit, Random chance)
    {
        T Any<T>(IReadOnlyList<T> from) => from[chance.Next(from.Count)];
        string girl = Any(kit.Girls), pose = Any(Poses);
        if (chance.NextSingle() < Fans)
            return new(girl, View.Small) { Pose = pose, Outfit = Any(InColors), Uniform = School,
                Wear = chance.Next(2) == 0 ? "cap" : null, Expression = "laugh" };
        return chance.Next(4) == 0 ? new(Any(Neighbors), View.Small) { Pose = pose == "bench-1" ? "stand" : pose }
            : new(girl, View.Small) { Pose = pose == "bench-1" ? "cheer" : pose, Outfit = Any(InOwnClothes) };
    }
}
