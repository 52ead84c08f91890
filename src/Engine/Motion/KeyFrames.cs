/*
 * Holds the keys of a track or curve and interpolates between the two around a time.
 */
namespace Quorvin.Engine;

/// Values at given times, written "0:0.92 0.22:1".
sealed class KeyFrames((float Time, float Value)[] keys)
{
    public float End => keys[^1].Time;

    public static KeyFrames Parse(IEnumerable<string> words) => new([.. words.Select(Key)]);

    static (float, float) Key(string word) => word.Split(':') is [var time, var value]
        ? (Values.Number(time), Values.Number(value))
        : throw new FormatException($"'{word}' is no key: write TIME:VALUE");

    public float At(float time, Curve between)
    {
        // Relies on ascending times. For "0:0 0.2:1" at 0.05, next is 1 and the curve gets 0.25.
        // Of two keys at one time the later counts, so the value jumps there.
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Length) return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        return from.Value + (to.Value - from.Value) * between.At((time - from.Time) / (to.Time - from.Time));
    }
}
