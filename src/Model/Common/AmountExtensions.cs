using System.Numerics;

namespace Quorvin;

public static class AmountExtensions
{
    /// As written where there is room for no more: "999+".
    public static string UpTo<T>(this T amount, T most) where T : INumber<T> => amount > most ? $"{most:N0}+" : $"{amount:N0}";
}
