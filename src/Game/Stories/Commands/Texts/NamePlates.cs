using System.Numerics;

namespace Quorvin.Dirarorev;

static class NamePlates
{
    // The name of a speaker further out than this is at the edge of the window.
    const float Edge = 0.2f;

    /// Moves the name along the top of its window until it is below the speaker.
    /// <param name="x">Her position: 0 at the left edge of the screen, 1 at the right one.</param>
    /// <param name="leftmost">The position of the name at the left edge of the window.</param>
    public static void StandUnder(this SceneObject plate, float x, Vector2 leftmost)
    {
        float side = Math.Clamp((x - Edge) / (1 - 2 * Edge), 0, 1);
        plate.Rect.Pivot = new(side, 0);
        plate.Rect.Position = new(float.Lerp(leftmost.X, plate.Parent!.Rect.Width - leftmost.X, side), leftmost.Y);
    }
}
