namespace Quorvin.Match.Game.Play;

using Quorvin.Characters;
using Quorvin.Scene;
using SkiaSharp;

/// What falls on those who play: less of the hour and the weather than on the stands, since they have to be seen. The sun catches their heads and shoulders.
static class FieldLight
{
    const float Reach = 13;     // over the outline
    const float ShortShadow = 1.1f;     // under clouds

    /// On somebody seen from close by it comes from the side.
    static readonly Backlight LowSun = new(new(255, 206, 140), -9, 5);

    static readonly (SKColor Light, Backlight? Sun) Rain = (new(219, 227, 238), null);

    static readonly float[] Shadows = [1.6f, 1.9f, 2.5f];

    // From noon to the evening.
    static readonly (SKColor Light, Backlight? Sun)[] Hours =
    [
        (SKColors.White, new(new(255, 255, 240, 150), 0, Reach)),
        (new(255, 247, 235), new(new(255, 236, 190, 210), 0, Reach)),
        (new(255, 236, 222), new(new(255, 196, 128), 0, Reach)),
    ];

    static bool Rains => MatchCommonBg.SkyOf(Context.GameData?.weather ?? 0) == MatchCommonBg.CompressedWeather.Rainy;

    /// The lower the sun, the farther they reach.
    public static float LengthOfShadows => Rains ? ShortShadow : Shadows[MatchCommonBg.LightNow];

    static (SKColor Light, Backlight? Sun) Now => Rains ? Rain : Hours[MatchCommonBg.LightNow];

    public static Shot On(Shot shot) => shot with { Light = Now.Light, Backlight = Now.Sun };

    /// In a scene that lies over the field. Other screens have a light of their own.
    public static Shot InScene(Shot shot) => Context.Sequence == null ? shot : shot with { Light = Now.Light };

    /// For a large picture of somebody.
    public static Shot Nearby(Shot shot) =>
        shot with { Light = Ground.LightOnPlayers, Backlight = !Rains && MatchCommonBg.LightNow == Hours.Length - 1 ? LowSun : null };
}
