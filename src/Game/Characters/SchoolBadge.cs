/*
 * Draws a uniform's badge on a round ground in the uniform's colors, and gives its main color
 * under a light. Both take their colors from a Pen that PenOf mixes for each call and the caller
 * disposes of. Pictures are cached by uniform alone, which suffices because Draw uses white light.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Quorvin.Characters;

/// A school's badge, as on its caps.
public static class SchoolBadge
{
    const float Size = 64, Fit = 1.12f;

    static readonly ConcurrentDictionary<Uniform, Picture> Pictures = [];

    public static Picture Of(Uniform uniform) =>
        Pictures.GetOrAdd(uniform, static worn => new($"badge {worn.Badge}", new(Size), (width, height) => Draw(worn, width, height), late: true));

    /// The main color of its uniforms in that light.
    public static SKColor ColorOf(Uniform worn, SKColor light)
    {
        using var pen = PenOf(worn, light);
        return pen.Of(CharacterStudio.Game.Kit.Palette.Ink("{team1}"));
    }

    static Pen PenOf(Uniform worn, SKColor light)
    {
        var kit = CharacterStudio.Game.Kit;
        // Mix takes a person's look besides the uniform's palette, so the kit's first person lends
        // hers; the kit must have at least one.
        return new(kit.Palette.Mix(kit.People.Values.First().Look, worn.Palette), light, null);
    }

    static SKImage Draw(Uniform worn, int width, int height)
    {
        var kit = CharacterStudio.Game.Kit;
        using var pen = PenOf(worn, SKColors.White);
        return Pixels.Paint(width, height, canvas =>
        {
            canvas.Scale(width / Size, height / Size);
            canvas.Translate(Size / 2, Size / 2);
            // Painted from the largest down, which leaves a rim 1.5 units wide and a white ring of
            // 3.5 around the team's color.
            Disc(31, pen.Of(kit.Palette.Ink("{line}")));
            Disc(29.5f, SKColors.White);
            Disc(26, pen.Of(kit.Palette.Ink("{team1}")));
            canvas.Scale(Fit);
            kit.Badge(worn.Badge)?.Draw(canvas, pen);

            void Disc(float radius, SKColor color)
            {
                pen.Paint.Color = color;
                canvas.DrawCircle(0, 0, radius, pen.Paint);
            }
        });
    }
}
