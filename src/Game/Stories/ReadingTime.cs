namespace Quorvin;

/// How long a line stays visible without a tap.
static class ReadingTime
{
    /// In seconds: before the player starts to read, and the minimum after the last letter.
    public const float Pause = 1;

    const float Shortest = 2, LatinLetter = 0.05f, JapaneseSign = 0.1f;

    /// Seconds from the first letter on, when a story reads on automatically.
    public static float Of(string line) => Math.Max(Shortest, Pause + AtAGlance(line));

    /// Seconds for a line that appears at once beside an animation.
    public static float AtAGlance(string line) => line.Sum(sign => sign.IsJapanese() ? JapaneseSign : LatinLetter);
}
