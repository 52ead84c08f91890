using System.Numerics;

namespace Quorvin.Characters;

/// The pictures of one living figure: her body and, on it, her face with eyes and mouth open or closed.
sealed class FigureLayers
{
    readonly Task<CutOut?> body;
    readonly Task<CutOut?>?[] faces = new Task<CutOut?>?[4];
    readonly Shot shot;

    public FigureLayers(Shot shot, Vector2 size)
    {
        this.shot = shot with { Layer = Layer.Face };
        body = CharacterStudio.Game.CutOut(shot with { Layer = Layer.Body, Expression = "normal", Eyes = null, Mouth = null });
        Made = Task.WhenAll(Prepare(body, size), Prepare(Face(false, false), size));
    }

    /// She can be shown.
    public Task Made { get; }

    public CutOut? Body => body.Result;

    static async Task Prepare(Task<CutOut?> part, Vector2 size)
    {
        if (await part is { } picture) await picture.Prepare(size);
    }

    // Laughing eyes are closed already, and a mouth that stands open speaks by closing.
    Task<CutOut?> Face(bool blinks, bool speaks) => faces[(blinks ? 1 : 0) + (speaks ? 2 : 0)] ??= CharacterStudio.Game.CutOut(shot with
    {
        Eyes = !blinks ? shot.Eyes : shot is { Expression: "laugh", Eyes: null } ? "laugh" : "blink",
        Mouth = !speaks ? shot.Mouth : shot.Expression is "laugh" or "surprised" ? "normal" : "surprised",
    });

    /// The first time the other eyes or mouth take a moment; until then it is the still face.
    public CutOut? FaceFor(Vector2 size, bool blinks, bool speaks)
    {
        var face = Face(blinks, speaks);
        if (Picture.WaitForAll) face.Wait();
        return face.IsCompleted && face.Result?.Ready(size) != false ? face.Result : Face(false, false).Result;
    }
}
