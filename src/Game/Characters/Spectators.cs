using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// People who watch a match, side by side in strips whose ends meet. Neighbours are on different layers, so that not all jump at once.
/// <param name="Row">No two look alike.</param>
/// <param name="Taken">Share of the seats on which somebody sits.</param>
/// <param name="Fans">Share of those who wear the colours of the school.</param>
/// <param name="Light">What the sky makes of their colours.</param>
/// <param name="IsGlad">Else nobody laughs or cheers.</param>
public sealed record Spectators(Uniform School, int Row, float Taken, float Fans, SKColor Light, bool IsGlad)
{
    public const int Layers = 3;

    const int Seats = 30, Most = 96, Rows = 48;
    const long MostPixels = 8 << 20;
    const float Height = 58, Lean = 0.35f, Crouch = 3;

    static readonly Vector2 size = new(512, 64);

    /// They are far away, and those who play stand out before them.
    static readonly SKColor haze = new(0xD5, 0xE8, 0xF8, 0x38);

    static readonly string[]
        InColours = ["track", "festival", "track", "practice"],
        InOwnClothes = ["school", "summer", "school", "summer", "suit", "kid", "apron"],
        Poses = ["stand", "stand", "cheer", "cheer", "bench-1", "jump", "eat"],
        Neighbours = ["o02", "o03", "o09", "o10", "o11"];

    static readonly RecentlyUsed<(Spectators, int Layer), Picture> strips = new(Most, strip => strip.Bytes, MostPixels);

    public Picture Strip(int layer) => strips.Get((this, layer),
        _ => new($"spectators {School.Badge} {Row}.{layer}", size, (width, height) => Draw(layer, width, height), late: true));

    SKImage Draw(int layer, int width, int height)
    {
        var kit = CharacterStudio.Game.Kit;
        var chance = new Random(Row + Rows * School.Badge.Sum(letter => letter));
        float scale = width / size.X, step = size.X / Seats;
        var colour = SchoolBadge.ColourOf(School, SKColors.White);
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
                foreach (float turn in (float[])[-size.X, 0, size.X])
                {
                    canvas.DrawImage(image, (middle + turn - wide / 2) * scale, top * scale, SKSamplingOptions.Default);
                    if (shot is { Pose: "cheer", Uniform: not null }) HoldUpScarf(canvas, colour, (middle + turn) * scale, top * scale, scale);
                }
            }
            canvas.DrawColor(haze, SKBlendMode.SrcATop);
            canvas.DrawColor(Light, SKBlendMode.Modulate);
        });
    }

    /// White, with stripes of the school's colour.
    static void HoldUpScarf(SKCanvas canvas, SKColor colour, float middle, float top, float scale)
    {
        using var paint = new SKPaint { Color = SKColors.White };
        canvas.DrawRect(middle - 13 * scale, top, 26 * scale, 8 * scale, paint);
        paint.Color = colour;
        foreach (int left in (int[])[-13, -3, 7]) canvas.DrawRect(middle + left * scale, top, 6 * scale, 8 * scale, paint);
    }

    Shot Somebody(CharacterKit kit, Random chance)
    {
        T Any<T>(IReadOnlyList<T> from) => from[chance.Next(from.Count)];
        string girl = Any(kit.Girls), pose = Any(Poses);
        if (chance.NextSingle() < Fans)
            return new(girl, View.Small) { Pose = pose, Outfit = Any(InColours), Uniform = School,
                Wear = chance.Next(2) == 0 ? "cap" : null, Expression = "laugh" };
        return chance.Next(4) == 0 ? new(Any(Neighbours), View.Small) { Pose = pose == "bench-1" ? "stand" : pose }
            : new(girl, View.Small) { Pose = pose == "bench-1" ? "cheer" : pose, Outfit = Any(InOwnClothes) };
    }
}
