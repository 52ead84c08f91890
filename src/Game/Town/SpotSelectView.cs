using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// Tells about a place, and where one can go on from there. Without an answer the player wants to leave.
public sealed class SpotSelectView : SidePanel<TownMapSpotData>
{
    const int InOneRow = 2;

    [Layout] readonly Text title = null!, description = null!;
    [Layout] readonly ScrollView spotRoot = null!;
    [Layout] readonly NextSpotButton spotElementOrigin = null!;
    [Layout] readonly float heightOfWords, heightOfRow;

    public void Show(TownMapSpotData spot, Action<TownMapSpotData?> then)
    {
        (title.Value, description.Value) = (spot.Title, spot.Description);
        ShowWays(spot);
        Ask(then);
    }

    /// Where one can go changes with the time, and the marks there with every errand.
    public void ShowWays(TownMapSpotData from)
    {
        var grid = spotRoot.Content!;
        grid.Object.DestroyChildren();
        var spots = RelationshipLibrary.GetDestination(from.id).Select(way => TownMapSpotLibrary.GetById(way.Id)).OfType<TownMapSpotData>()
            .Where(spot => !spot.IsTransitSpot && (spot.id == from.id || spot.Accessible)).ToList();
        NextSpotButton? selected = null;
        foreach (var spot in spots)
        {
            var button = spotElementOrigin.Object.Copy<NextSpotButton>(grid.Object);
            button.SetSpot(spot, () => Answer(spot));
            if (spot.id == from.id) (selected = button).SetSelecting();
        }
        spotRoot.Object.Active = spots.Exists(spot => spot.id != from.id);
        int rows = !spotRoot.Object.Active ? 0 : spots.Count > InOneRow ? 2 : 1;
        grid.Object.Get<Grid>()!.Rows = Math.Max(1, rows);
        Rect.Size = Rect.Size with { Y = heightOfWords + rows * heightOfRow };
        if (selected == null) return;
        World.Arranger.Rebuild(grid.Object);
        spotRoot.BringIntoSight(selected.Rect);
    }
}
