using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// Tells about a place, and where one can go on from there. Without an answer the player wants to leave.
public sealed class SpotSelectView : SidePanel<TownMapSpotData>
{
    [Layout] readonly Text title = null!, description = null!;
    [Layout] readonly ScrollView spotRoot = null!;
    [Layout] readonly NextSpotButton spotElementOrigin = null!;
    [Layout] readonly float heightOfWords, heightOfAll;

    public void Show(TownMapSpotData spot, Action<TownMapSpotData?> then)
    {
        (title.Value, description.Value) = (spot.Title, spot.Description);
        SetDestinationList(spot.id);
        Ask(then);
    }

    void SetDestinationList(int spotId)
    {
        var grid = spotRoot.Content!;
        grid.Object.DestroyChildren();
        var spots = RelationshipLibrary.GetDestination(spotId).Select(way => TownMapSpotLibrary.GetById(way.Id)).OfType<TownMapSpotData>()
            .Where(spot => !spot.IsTransitSpot && (spot.id == spotId || spot.Accessible)).ToList();
        NextSpotButton? selected = null;
        foreach (var spot in spots)
        {
            var button = spotElementOrigin.Object.Copy<NextSpotButton>(grid.Object);
            button.SetSpot(spot, () => Answer(spot));
            if (spot.id == spotId) (selected = button).SetSelecting();
        }
        spotRoot.Object.Active = spots.Exists(spot => spot.id != spotId);
        Rect.Size = Rect.Size with { Y = spotRoot.Object.Active ? heightOfAll : heightOfWords };
        if (selected == null) return;
        World.Arranger.Rebuild(grid.Object);
        spotRoot.BringIntoSight(selected.Rect);
    }
}
