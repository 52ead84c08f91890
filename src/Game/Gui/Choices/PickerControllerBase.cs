/*
 * Builds one row per value from a template and snaps to the nearest row when a drag ends. Rows and
 * scroll positions are converted both ways, with 0 for the first entry and 1 for the last.
 */
using R3;

namespace Quorvin.GUI;

/// A list that always comes to rest with one of its entries chosen. The lowest row is the first.
public abstract class PickerControllerBase<T> : Component
{
    /// <summary>
    /// Set may run again with new values; this keeps the drag subscriptions from being doubled.
    /// </summary>
    bool listening;

    [Layout] readonly SceneObject itemTemplate = null!;
    [Layout] readonly GridViewController gridViewController = null!;

    /// The picker moves to an entry.
    public Action<int>? OnSetIndex { get; set; }

    /// The player takes hold of it.
    public Action? OnDrag { get; set; }

    public void Set(List<T> container)
    {
        gridViewController.DeleteAllNode();
        foreach (var value in container)
        {
            var item = itemTemplate.Copy(gridViewController.Content!.Object);
            item.Active = true;
            item.Get<PickerItemBase>()?.SetData(value);
            gridViewController.AddNode(item);
        }
        if (listening) return;
        listening = true;
        var drag = gridViewController.Object.GetOrAdd<DragStreams>();
        Own(drag.Started.Subscribe(_ => OnDrag?.Invoke()));
        Own(drag.Ended.Subscribe(_ => SetIndexAnimationMove(NearestIndex())));
    }

    int NearestIndex()
    {
        // Stopped first, so that leftover momentum does not work against the move to the chosen
        // row.
        gridViewController.CachedScrollRect.StopMovement();
        float place = Math.Clamp(gridViewController.CachedScrollRect.NormalizedPosition.Y, 0, 1);
        // With five entries, a place of 0.6 gives 2.4 and so index 2. An empty list gives 0.
        return (int)MathF.Round(place * Math.Max(0, GetItemCount() - 1));
    }

    /// <summary>
    /// Index 3 of five lies at 0.75. One entry or none gives 0, which avoids dividing by zero.
    /// </summary>
    float PlaceOf(int index) => GetItemCount() > 1 ? (float)index / (GetItemCount() - 1) : 0;

    public void SetIndexAnimationMove(int posIndex)
    {
        gridViewController.AnimateNormalizedPosition(PlaceOf(posIndex));
        // Reported as the movement begins, and for calls from code as well as for drags.
        OnSetIndex?.Invoke(posIndex);
    }

    /// <summary>
    /// Jumps without animation and does not call OnSetIndex.
    /// </summary>
    public void SetIndexPosition(int posIndex) => gridViewController.SetNormalizedPosition(PlaceOf(posIndex));
    public void SetFirstPosition() => gridViewController.SetNormalizedPosition(0);
    public void SetLastPosition() => gridViewController.SetNormalizedPosition(1);
    public int GetItemCount() => gridViewController.NodesCount;
    public int PickerCellHeight() => gridViewController.CachedGrid is { } grid ? (int)(grid.Cell.Y + grid.Gap.Y) : 0;
}
