namespace Quorvin.Scene.Drill;

/// For lists in which four things stand side by side.
static class RowExtensions
{
    const int Columns = 4;

    public static int RowCount<T>(this List<T> things) => (things.Count + Columns - 1) / Columns;

    /// Fills the cells of a row; those that are left over go.
    public static void ShowRow<TCell, T>(this SceneObject place, int row, List<T> things, Action<TCell, T> show) where TCell : Component =>
        place.AllInChildren<TCell>(inactive: true).Fill([.. things.Skip(row * Columns)], show);
}
