using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// The pictures of one living figure: her body and, on it, her face with eyes and mouth open or closed.
sealed class FigureLayers
{
    readonly Task<CutOut?> body;
    readonly Task<CutOut?>[] faces;

    public FigureLayers(Shot shot, Vector2 size)
    {
        var studio = CharacterStudio.Game;
        // Laughing eyes are closed already, and a mouth that stands open speaks by closing.
        string closed = shot.Expression == "laugh" ? "laugh" : "blink";
        string open = shot.Expression is "laugh" or "surprised" ? "normal" : "surprised";
        var face = shot with { Layer = Layer.Face };
        body = studio.CutOut(shot with { Layer = Layer.Body, Expression = "normal" });
        faces = [studio.CutOut(face), studio.CutOut(face with { Eyes = closed }), studio.CutOut(face with { Mouth = open }), studio.CutOut(face with { Eyes = closed, Mouth = open })];
        Made = Prepare(size);
    }

    public Task Made { get; }

    async Task Prepare(Vector2 size)
    {
        foreach (var part in faces.Prepend(body))
            if (await part is { } picture) await picture.Prepare(size);
    }

    public void Draw(SKCanvas canvas, Vector2 size, bool blinks, bool speaks, SKPaint paint)
    {
        body.Result?.Draw(canvas, size, paint);
        faces[(blinks ? 1 : 0) + (speaks ? 2 : 0)].Result?.Draw(canvas, size, paint);
    }
}
