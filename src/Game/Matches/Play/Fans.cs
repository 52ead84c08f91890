namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Characters;
using SkiaSharp;

/// A row of spectators, most of them fans of the same school.
public sealed class Fans : Component
{
    const float SecondsOfJump = 0.16f;

    [Layout] readonly int row;
    [Layout] readonly float taken = 1, inColors = 1;
    [Layout] readonly Image[] layers = null!;

    readonly Tween?[] jumps = new Tween?[Spectators.Layers];

    [Layout] public bool IsOwn { get; private set; }

    /// Only for a light that doesn't change. It becomes a part of the pictures, because tinting them while they are drawn would
    /// slow down the first frames.
    public SKColor Light { get; set; } = SKColors.White;

    /// Whether they like what they see. Like the light, this has to be set before they are drawn.
    public bool IsGlad { get; set; } = true;

    protected override void OnCreated()
    {
        var team = IsOwn ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam;
        ComeFor(team?.Uniform ?? Model.Uniform.Home);
    }

    public void ComeFor(Model.Uniform school)
    {
        var people = new Spectators(school, row, taken, inColors, Light, IsGlad);
        foreach (var (i, layer) in layers.Index()) layer.Picture = people.Strip(i);
    }

    public void Jump(float height, int times)
    {
        for (int i = 0; i < layers.Length; i++) Jump(i, height, times);
    }

    /// Lets only the people on one layer jump.
    public void Jump(int layer, float height, int times)
    {
        if (jumps[layer]?.Done == false) return;
        float seconds = SecondsOfJump * MathF.Sqrt(height);
        var (body, seat) = (layers[layer].Rect, layers[layer].Rect.Position);
        jumps[layer] = Tweens.Number(0, times, times * seconds, way => body.Position = seat + new Vector2(0, Up(height, way % 1)), this)
            .Ease(Ease.Linear).Delay(World.Random.NextSingle() * seconds);
    }

    // In whole pixels, because a row between two pixels takes many times as long to draw.
    static float Up(float height, float part) => MathF.Round(4 * height * part * (1 - part));

    public void Shine(SKColor light, float seconds)
    {
        foreach (var layer in layers) layer.ColorTo(light, seconds).Ease(Ground.ByShades);
    }
}
