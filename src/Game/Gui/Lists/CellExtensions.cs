namespace Quorvin;

/// Helpers for short lists that have an object for every item.
public static class CellExtensions
{
    /// Fills one cell per item and hides the remaining cells.
    public static void Fill<TCell, T>(this IReadOnlyList<TCell> cells, IReadOnlyList<T> items, Action<TCell, T> show) where TCell : Component
    {
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Object.Active = i < items.Count;
            if (i < items.Count) show(cells[i], items[i]);
        }
    }

    /// The same, but creates missing cells. They are kept for the next call.
    public static void Fill<TCell, T>(this List<TCell> cells, IReadOnlyList<T> items, Func<TCell> make, Action<TCell, T> show) where TCell : Component
    {
        while (cells.Count < items.Count) cells.Add(make());
        cells.Fill(items, show);
    }
}
