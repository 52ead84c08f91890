/*
 * Formats a number with group separators and caps it: with a limit of 999, 1000 becomes "999+",
 * while 999 stays "999".
 */
using System.Numerics;

namespace Quorvin;

public static class AmountExtensions
{
    /// Abbreviated for small spaces: "999+".
    public static string UpTo<T>(this T amount, T most) where T : INumber<T> => amount > most ? $"{most:N0}+" : $"{amount:N0}";
}
