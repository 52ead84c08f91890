namespace Quorvin;

/// How long a line stays when the story reads itself.
static class ReadingTime
{
    /// Before anybody begins to read, and at least after the last letter.
    public const float Pause = 1;

    const float Shortest = 2, LatinLetter = 0.05f, JapaneseSign = 0.1f;
    const char FirstJapaneseSign = '\u3000';

    /// Seconds from the first letter on.
    public static float Of(string line) => Math.Max(Shortest, Pause + line.Sum(sign => sign < FirstJapaneseSign ? LatinLetter : JapaneseSign));
}
