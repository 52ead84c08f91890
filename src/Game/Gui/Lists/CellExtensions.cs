namespace Quorvin;

/// For short lists, of which every cell is there.
public static class CellExtensions
{
    /// One cell for each item. Those that are left over go.
    public static void Fill<TCell, T>(this IReadOnlyList<TCell> cells, IReadOnlyList<T> items, Action<TCell, T> show) where TCell : Component
    {
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Object.Active = i < items.Count;
            if (i < items.Count) show(cells[i], items[i]);
        }
    }

    /// The same, after making what is missing. Cells stay for the next time.
    public static void Fill<TCell, T>(this List<TCell> cells, IReadOnlyList<T> items, Func<TCell> make, Action<TCell, T> show) where TCell : Component
    {
        while (cells.Count < items.Count) cells.Add(make());
        cells.Fill(items, show);
    }
}
