namespace Quorvin;

/// How long a line stays that nobody sends away.
static class ReadingTime
{
    /// Before anybody begins to read, and at least after the last letter.
    public const float Pause = 1;

    const float Shortest = 2, LatinLetter = 0.05f, JapaneseSign = 0.1f;

    /// Seconds from the first letter on, when a story reads itself.
    public static float Of(string line) => Math.Max(Shortest, Pause + AtAGlance(line));

    /// Seconds for a line beside what there is to watch. It is there at once.
    public static float AtAGlance(string line) => line.Sum(sign => sign.IsJapanese() ? JapaneseSign : LatinLetter);
}
