namespace Quorvin.Engine;

/// The progress of a movement from 0 to 1. Layouts write the name of an easing ("outBack"), one of the design's ("pop"), or the
/// points that it goes through ("0:0 0.6:1.2 1:1").
public sealed class Curve(Func<float, float> at)
{
    public static readonly Curve Linear = Ease.Linear;

    public float At(float time) => at(time);

    public static implicit operator Curve(Ease ease) => new(t => Easing.At(ease, t));

    public static Curve Parse(string text)
    {
        if (Enum.TryParse<Ease>(text, ignoreCase: true, out var ease)) return ease;
        if (Theme.Find("motion.easing." + text) is { } design)
        {
            float[] n = [.. design.EnumerateArray().Select(number => number.GetSingle())];
            return Bezier(n[0], n[1], n[2], n[3]);
        }
        if (!text.Contains(':')) throw new FormatException($"there is no easing '{text}'");
        var keys = KeyFrames.Parse(text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        // Smooth between the points, without going beyond them.
        var smooth = new Curve(t => t * t * (3 - 2 * t));
        return new(t => keys.At(t, smooth));
    }

    // A curve with the four numbers used in stylesheets.
    static Curve Bezier(float x1, float y1, float x2, float y2)
    {
        static float Mix(float a, float b, float t) => 3 * a * t * (1 - t) * (1 - t) + 3 * b * t * t * (1 - t) + t * t * t;
        return new(x =>
        {
            if (x is <= 0 or >= 1) return Math.Clamp(x, 0, 1);
            float low = 0, high = 1;
            for (int i = 0; i < 16; i++)
                if (Mix(x1, x2, (low + high) / 2) < x) low = (low + high) / 2;
                else high = (low + high) / 2;
            return Mix(y1, y2, (low + high) / 2);
        });
    }
}
