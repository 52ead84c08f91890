
namespace Quorvin.Scene;

/// A list on two facing pages of a book. The left page is filled first.
public sealed class BookPages : Component
{
    [Layout] readonly ScrollListPool list = null!;

    /// Shown on the right page while that is empty.
    [Layout] readonly SceneObject readers = null!;

    /// The number of lines per visible page.
    [Layout] readonly int lines = 4, columns = 1;

    Action<int, SceneObject>? show;
    int count;

    int OnPage => lines * columns;

    protected override void OnCreated() => list.OnShow += ShowLine;

    /// <param name="show">Fills one of the items.</param>
    public void Show(int count, Action<int, SceneObject> show)
    {
        (this.count, this.show) = (count, show);
        readers.Active = count <= OnPage;
        int rest = count % (2 * OnPage);
        list.SetItemCount(count / (2 * OnPage) * lines + Math.Min(lines, (rest + columns - 1) / columns));
    }

    void ShowLine(int line, SceneObject row)
    {
        int first = line / lines * 2 * OnPage + line % lines * columns;
        foreach (var (page, container) in row.AllInChildren<ListItemContainer>(inactive: true).Index())
            foreach (var (column, item) in container.Contents.Index())
            {
                int index = first + page * OnPage + column;
                item.Active = index < count;
                if (item.Active) show!(index, item);
            }
    }
}
