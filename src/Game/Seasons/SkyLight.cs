using SkiaSharp;

namespace Quorvin.Seasons;

/// The color of white under the sky that the picture's name contains, such as ".evening".
static class SkyLight
{
    public static SKColor Of(string sky) => SKColor.Parse(sky switch
    {
        ".rain" => "#A3B0BF", ".cloudy" => "#DBE2E9", ".afternoon" => "#FFEFD9", ".evening" => "#FBDCC0", ".night" => "#687FB5", _ => "#FFFFFF",
    });
}
