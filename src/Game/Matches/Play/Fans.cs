namespace Quorvin.Match.Game.Play;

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

    protected override void OnCreated()
    {
        var team = IsOwn ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam;
        foreach (var (i, layer) in layers.Index()) layer.Picture = Spectators.Strip(team?.Uniform ?? Model.Uniform.Home, row, i, taken, inColours);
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
        jumps[layer] = layers[layer].Rect.JumpTo(layers[layer].Rect.Position, height, times, times * seconds).Delay(World.Random.NextSingle() * seconds);
    }

    public void Shine(SKColor light, float seconds)
    {
        foreach (var layer in layers) layer.ColourTo(light, seconds);
    }
}
