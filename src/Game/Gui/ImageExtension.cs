/*
 * Sets a visual's opacity from a fraction and keeps its color.
 */
namespace Quorvin.GUI;

public static class ImageExtension
{
    /// <summary>
    /// Limits alpha to 0 to 1 and rounds to the nearest byte: 0.5 gives 128.
    /// </summary>
    public static void SetAlpha(this Visual image, float alpha) => image.Colour = image.Colour.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255 + 0.5f));
}
