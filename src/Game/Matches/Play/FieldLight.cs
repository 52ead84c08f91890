namespace Quorvin.Match.Game.Play;

using Quorvin.Characters;
using Quorvin.Scene;
using SkiaSharp;

/// The light on the players. It depends less on hour and weather than the light on the stands, so that they stay easy to see.
/// Sunlight brightens their heads and shoulders.
static class FieldLight
{
    const float Reach = 13;     // beyond the outline
    const float ShortShadow = 1.1f;     // under clouds

    /// In close views, the sun comes from the side.
    static readonly Backlight LowSun = new(new(255, 206, 140), -9, 5);

    static readonly (SKColor Light, Backlight? Sun) Rain = (new(219, 227, 238), null);

    static readonly float[] Shadows = [1.6f, 1.9f, 2.5f];

    // From noon to evening.
    static readonly (SKColor Light, Backlight? Sun)[] Hours =
    [
        (SKColors.White, new(new(255, 255, 240, 150), 0, Reach)),
        (new(255, 247, 235), new(new(255, 236, 190, 210), 0, Reach)),
        (new(255, 236, 222), new(new(255, 196, 128), 0, Reach)),
    ];

    static bool Rains => MatchCommonBg.SkyOf(Context.GameData?.weather ?? 0) == MatchCommonBg.CompressedWeather.Rainy;

    /// Shadows get longer as the sun sinks.
    public static float LengthOfShadows => Rains ? ShortShadow : Shadows[MatchCommonBg.LightNow];

    static (SKColor Light, Backlight? Sun) Now => Rains ? Rain : Hours[MatchCommonBg.LightNow];

    public static Shot On(Shot shot) => shot with { Light = Now.Light, Backlight = Now.Sun };

    /// For scenes over the field. Other screens have their own light.
    public static Shot InScene(Shot shot) => Context.Sequence == null ? shot : shot with { Light = Now.Light };

    /// For a large picture of a girl.
    public static Shot Nearby(Shot shot) =>
        shot with { Light = Ground.LightOnPlayers, Backlight = !Rains && MatchCommonBg.LightNow == Hours.Length - 1 ? LowSun : null };
}
