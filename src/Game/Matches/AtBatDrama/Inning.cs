/*
 * Identifies a half inning by its values, so equal ones match in a list, and sorts halves by time.
 */
namespace Quorvin.Match.AtBatDrama;

/// A half inning. They are ordered by time.
public record struct Inning(int InningNumber, bool OnTop) : IComparable<Inning>
{
    /// Counts from 0.
    public readonly int HalfIndex => InningNumber * 2 - (OnTop ? 2 : 1);

    /// <summary>
    /// False sorts before true, hence the negation: the top of the 3rd is (3, false), ahead of its
    /// bottom, (3, true).
    /// </summary>
    public readonly int CompareTo(Inning other) => (InningNumber, !OnTop).CompareTo((other.InningNumber, !other.OnTop));

    public static bool operator <(Inning one, Inning other) => one.CompareTo(other) < 0;
    public static bool operator >(Inning one, Inning other) => one.CompareTo(other) > 0;
    public static bool operator <=(Inning one, Inning other) => one.CompareTo(other) <= 0;
    public static bool operator >=(Inning one, Inning other) => one.CompareTo(other) >= 0;
}
