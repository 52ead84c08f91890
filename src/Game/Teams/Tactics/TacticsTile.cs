using SkiaSharp;

namespace Quorvin.Scene.TacticsTree;

/// A cell of the board.
public sealed class TacticsTile : Component
{
    [Layout] readonly Visual tileImage = null!;

    public void SetColor(SKColor color) => tileImage.Color = color;
}
