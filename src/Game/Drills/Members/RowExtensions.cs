namespace Quorvin.Scene.Drill;

/// Helpers for lists with four cells in a row.
static class RowExtensions
{
    const int Columns = 4;

    public static int RowCount<T>(this List<T> things) => (things.Count + Columns - 1) / Columns;

    /// Fills the cells of a row and hides the remaining ones.
    public static void ShowRow<TCell, T>(this SceneObject place, int row, List<T> things, Action<TCell, T> show) where TCell : Component =>
        place.AllInChildren<TCell>(inactive: true).Fill([.. things.Skip(row * Columns)], show);
}
