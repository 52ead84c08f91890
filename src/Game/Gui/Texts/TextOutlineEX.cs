using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// Gives the text beside it an outline and a shadow while it is enabled.
public sealed class TextOutlineEX : Component
{
    [Layout] public SKColor OutlineColor { get; set => Set(ref field, value); } = SKColors.Black;
    [Layout] public float OutlineThick { get; set => Set(ref field, value); } = 1;
    [Layout] public bool IsShadow { get; set => Set(ref field, value); }
    [Layout] public SKColor ShadowColor { get; set => Set(ref field, value); } = SKColors.Black.WithAlpha(128);

    /// To the right and upwards.
    [Layout] public Vector2 ShadowDistance { get; set => Set(ref field, value); } = new(2, -2);

    protected override void OnEnabled() => Apply();
    protected override void OnDisabled() => Apply();

    void Set<T>(ref T value, T next)
    {
        value = next;
        if (Running) Apply();
    }

    void Apply()
    {
        if (Get<Text>() is not { } text) return;
        // A line lies half under the letters, which hide that part.
        text.Outline = Running && OutlineThick > 0 ? new(OutlineThick * 2, OutlineColor) : null;
        text.Shadow = Running && IsShadow ? new(ShadowDistance * new Vector2(1, -1), ShadowColor) : null;
    }
}
