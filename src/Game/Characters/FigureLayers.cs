using System.Numerics;

namespace Quorvin.Characters;

/// The pictures of one animated figure: her hair, her body and, on it, her face with open or closed eyes and mouth.
sealed class FigureLayers
{
    readonly Task<CutOut?> hair, body;
    readonly Dictionary<(Eyes, bool), Task<CutOut?>> faces = [];
    readonly Shot shot;

    public FigureLayers(Shot shot, Vector2 size)
    {
        this.shot = shot with { Layer = Layer.Face };
        var still = shot with { Expression = "normal", Eyes = null, Mouth = null };
        hair = CharacterStudio.Game.CutOut(still with { Layer = Layer.Hair });
        body = CharacterStudio.Game.CutOut(still with { Layer = Layer.Body });
        Made = Task.WhenAll(Prepare(hair, size), Prepare(body, size), Prepare(Face(Eyes.Still, speaks: false), size));
    }

    /// Completes when she can be shown.
    public Task Made { get; }

    public CutOut? Hair => hair.Result;
    public CutOut? Body => body.Result;

    static async Task Prepare(Task<CutOut?> part, Vector2 size)
    {
        if (await part is { } picture) await picture.Prepare(size);
    }

    Task<CutOut?> Face(Eyes eyes, bool speaks)
    {
        if (!faces.TryGetValue((eyes, speaks), out var face))
        {
            faces[(eyes, speaks)] = face = CharacterStudio.Game.CutOut(shot with
            {
                Eyes = eyes switch
                {
                    Eyes.Closed => Laughs ? "laugh" : "blink",
                    Eyes.Aside when !Laughs => "aside",
                    _ => shot.Eyes,
                },
                Mouth = !speaks ? shot.Mouth : shot.Expression is "laugh" or "surprised" ? "normal" : "surprised",
            });
        }
        return face;
    }

    // Laughing eyes are closed already, and an open mouth speaks by closing.
    bool Laughs => shot is { Expression: "laugh", Eyes: null };

    /// New eyes or a new mouth take a moment to draw. Until then, returns the resting face.
    public CutOut? FaceFor(Vector2 size, Eyes eyes, bool speaks)
    {
        var face = Face(eyes, speaks);
        if (Picture.WaitForAll) face.Wait();
        return face.IsCompleted && face.Result?.Ready(size) != false ? face.Result : Face(Eyes.Still, speaks: false).Result;
    }
}
