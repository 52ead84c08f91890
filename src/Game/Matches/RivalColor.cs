using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Match;

/// Belongs beside anything that is red because it stands for the other school. Changes the red to the color of that school's
/// uniform, unless that color could be mistaken for ours.
public sealed class RivalColor : Component
{
    const float OurHue = 213, LeastDistance = 60, RedHue = 352, StillRed = 26, Teal = 172, Sky = 195, FullSaturation = 50, Orange = 30,
        NearOrange = 20, OrangeLight = 1.7f, OrangeDepth = 1.4f, Shade = 0.5f;

    static readonly PerWorld<(Uniform? Worn, (float Angle, float Strength)? Hue)> Met = new(() => default);

    /// A rival stands in front of it. The color is dimmed, so that a girl in red doesn't vanish before it.
    [Layout] readonly bool isBehindHer;

    Fill? fill;
    SKColor color, lamps;

    /// The uniform of the current opponent.
    public static Uniform? Worn { get => Met.Value.Worn; set => Met.Value = (value, HueOf(value)); }

    protected override void OnCreated()
    {
        (fill, color, lamps) = (Get<Shape>()?.Fill, Get<Visual>()!.Color, Get<Marks>()?.On ?? default);
        Paint();
        Watch(() => Worn, _ => Paint());
    }

    void Paint()
    {
        if (fill != null) Get<Shape>()!.Fill = isBehindHer && IsRed ? fill.With(Darken) : Of(fill);
        Get<Visual>()!.Color = Of(color);
        if (Get<Marks>() is { } marks) marks.On = Of(lamps);
    }

    public static Fill Of(Fill red) => Met.Value.Hue is { } hue ? red.With(color => Turn(color, hue)) : red;
    public static SKColor Of(SKColor red) => Met.Value.Hue is { } hue ? Turn(red, hue) : red;

    static bool IsRed => Worn is { } uniform && IsRedHue(SchoolBadge.ColorOf(uniform, SKColors.White).Hue);

    static bool IsRedHue(float hue) => Distance(hue, RedHue) < StillRed;

    static SKColor Darken(SKColor color)
    {
        color.ToHsl(out float hue, out float saturation, out float light);
        return IsRedHue(hue) ? SKColor.FromHsl(hue, saturation, light * Shade, color.Alpha) : color;
    }

    /// The hue of the uniform and its saturation, from 0 to 1. Null where red is right.
    static (float Angle, float Strength)? HueOf(Uniform? uniform)
    {
        if (uniform == null) return null;
        SchoolBadge.ColorOf(uniform, SKColors.White).ToHsl(out float hue, out float saturation, out _);
        if (hue < Sky) hue = Math.Min(hue, Teal);       // moves the hue further away from our blue
        else if (Distance(hue, OurHue) < LeastDistance) return null;
        return IsRedHue(hue) ? null : (hue, Math.Min(1, saturation / FullSaturation));
    }

    static float Distance(float hue, float other) => 180 - Math.Abs(Math.Abs(hue - other) - 180);

    /// Keeps white text about as readable as on red, where orange would turn brown. Colors other than red belong to us or to
    /// nobody, and stay.
    static SKColor Turn(SKColor color, (float Angle, float Strength) to)
    {
        color.ToHsl(out float hue, out float saturation, out _);
        if (saturation == 0 || !IsRedHue(hue)) return color;
        bool isOrange = Distance(to.Angle, Orange) < NearOrange;
        float light = Luminance(color) * (isOrange ? OrangeLight : 1), darkest = 0, brightest = 100;
        saturation = Math.Min(100, saturation * to.Strength * (isOrange ? OrangeDepth : 1));
        while (brightest - darkest > 0.5f)
        {
            float middle = (darkest + brightest) / 2;
            if (Luminance(SKColor.FromHsl(to.Angle, saturation, middle)) < light) darkest = middle;
            else brightest = middle;
        }
        return SKColor.FromHsl(to.Angle, saturation, darkest).WithAlpha(color.Alpha);
    }

    static float Luminance(SKColor color)
    {
        return 0.2126f * Linear(color.Red) + 0.7152f * Linear(color.Green) + 0.0722f * Linear(color.Blue);

        static float Linear(byte part) => MathF.Pow(part / 255f, 2.2f);
    }
}
