using System.Globalization;

namespace Quorvin.LocalServer;

static class NumberList
{
    /// Reads a table cell with numbers separated by spaces.
    public static int[] Read(string cell) =>
        [.. cell.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
}
