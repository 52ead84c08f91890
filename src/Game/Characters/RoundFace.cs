/*
 * Paints faces cut to a circle and caches one picture per person and expression. Of checks both
 * numbers before it asks the cache, so Draw can rely on a person who exists. Draw only sets up the
 * picture; composing and painting wait until its painting function runs.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Quorvin.Characters;

/// The heads of small figures, in a circle.
static class RoundFace
{
    static readonly SKRect Head = SKRect.Create(78, 46, 228, 228), MascotHead = SKRect.Create(62, 32, 260, 260);
    static readonly string[] Expressions = ["normal", "laugh", "sad", "serious", "surprised"];
    static readonly ConcurrentDictionary<(string Person, string Expression), Picture> Faces = [];

    /// Null when there is no such person or face.
    public static Picture? Of(int profile, int face)
    {
        string person = PersonIds.Of(profile);
        // Faces count from 1: 1 is "normal", 5 is "surprised", and 0 or 6 gives null.
        return CharacterStudio.Game.Kit.Find(person) != null && Expressions.ElementAtOrDefault(face - 1) is { } expression
            ? Faces.GetOrAdd((person, expression), static key => Draw(key.Person, key.Expression))
            : null;
    }

    static Picture Draw(string person, string expression)
    {
        var kit = CharacterStudio.Game.Kit;
        var head = kit.Find(person)!.Figure == "mascot" ? MascotHead : Head;
        // Composed once, on first use, and shared by paintings at other sizes.
        var composition = new Lazy<Composition>(() => Composer.Compose(kit, new(person, View.Small) { Expression = expression }));
        return new($"face of {person}", new(108), (width, height) =>
        {
            using var square = composition.Value.Paint(width, height, Layer.Whole, head);
            return Pixels.Paint(width, height, canvas =>
            {
                // The square has the size of the canvas, so the shader needs no matrix.
                using var paint = new SKPaint { IsAntialias = true, Shader = square.ToShader() };
                canvas.DrawOval(SKRect.Create(width, height), paint);
            });
        }, late: true);
    }
}
