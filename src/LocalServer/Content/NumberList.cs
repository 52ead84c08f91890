using System.Globalization;

namespace Quorvin.LocalServer;

static class NumberList
{
    /// What a cell of a table holds, with blanks between the numbers.
    public static int[] Read(string cell) =>
        [.. cell.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
}
