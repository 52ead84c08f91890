namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Characters;
using SkiaSharp;

/// A row of people who came to watch, most of them for the same school.
public sealed class Fans : Component
{
    const float SecondsOfJump = 0.16f;

    [Layout] readonly int row;
    [Layout] readonly float taken = 1, inColours = 1;
    [Layout] readonly Image[] layers = null!;

    readonly Tween?[] jumps = new Tween?[Spectators.Layers];

    [Layout] public bool IsOwn { get; private set; }

    /// Painted into their pictures, for a light that stays: mixed in while they are drawn, it would cost the first frames much.
    public SKColor Light { get; set; } = SKColors.White;

    /// They like what they see. Like the light, it has to be known before they come.
    public bool IsGlad { get; set; } = true;

    protected override void OnCreated()
    {
        var team = IsOwn ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam;
        ComeFor(team?.Uniform ?? Model.Uniform.Home);
    }

    public void ComeFor(Model.Uniform school)
    {
        var people = new Spectators(school, row, taken, inColours, Light, IsGlad);
        foreach (var (i, layer) in layers.Index()) layer.Picture = people.Strip(i);
    }

    public void Jump(float height, int times)
    {
        for (int i = 0; i < layers.Length; i++) Jump(i, height, times);
    }

    /// Only those on one of the layers.
    public void Jump(int layer, float height, int times)
    {
        if (jumps[layer]?.Done == false) return;
        float seconds = SecondsOfJump * MathF.Sqrt(height);
        var (body, seat) = (layers[layer].Rect, layers[layer].Rect.Position);
        jumps[layer] = Tweens.Number(0, times, times * seconds, way => body.Position = seat + new Vector2(0, Up(height, way % 1)), this)
            .Ease(Ease.Linear).Delay(World.Random.NextSingle() * seconds);
    }

    // In whole steps: a row that lies between two pixels takes many times as long to draw.
    static float Up(float height, float part) => MathF.Round(4 * height * part * (1 - part));

    public void Shine(SKColor light, float seconds)
    {
        foreach (var layer in layers) layer.ColourTo(light, seconds).Ease(Ground.ByShades);
    }
}
