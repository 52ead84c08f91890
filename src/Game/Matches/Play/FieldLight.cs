namespace Quorvin.Match.Game.Play;

using Quorvin.Characters;
using Quorvin.Scene;
using SkiaSharp;

/// What falls on those who play: less of the hour and the weather than on the stands, since they have to be seen. The sun catches their heads and shoulders.
static class FieldLight
{
    const float Reach = 13;     // over the outline

    static readonly (SKColor Light, Backlight? Sun) Rain = (new(219, 227, 238), null);

    // From noon to the evening.
    static readonly (SKColor Light, Backlight? Sun)[] Hours =
    [
        (SKColors.White, new(new(255, 255, 240, 150), 0, Reach)),
        (new(255, 247, 235), new(new(255, 236, 190, 210), 0, Reach)),
        (new(255, 236, 222), new(new(255, 196, 128), 0, Reach)),
    ];

    public static Shot On(Shot shot)
    {
        bool rains = MatchCommonBg.SkyOf(Context.GameData?.weather ?? 0) == MatchCommonBg.CompressedWeather.Rainy;
        var (light, sun) = rains ? Rain : Hours[MatchCommonBg.LightNow];
        return shot with { Light = light, Backlight = sun };
    }
}
