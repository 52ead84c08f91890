using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// Describes a place, and lists the ways to other places. Without an answer, the player wants to leave.
public sealed class SpotSelectView : SidePanel<TownMapSpotData>
{
    [Layout] readonly Text title = null!, description = null!;
    [Layout] readonly Grid ways = null!;
    [Layout] readonly NextSpotButton spotElementOrigin = null!;
    [Layout] readonly float heightOfWords, heightOfRow;

    public void Show(TownMapSpotData spot, Action<TownMapSpotData?> then)
    {
        (title.Value, description.Value) = (spot.Title, spot.Description);
        ShowWays(spot);
        Ask(then);
    }

    /// The ways depend on the time, and their marks on the errands.
    public void ShowWays(TownMapSpotData from)
    {
        ways.Object.DestroyChildren();
        var spots = RelationshipLibrary.GetDestination(from.id).Select(way => TownMapSpotLibrary.GetById(way.Id)).OfType<TownMapSpotData>()
            .Where(spot => !spot.IsTransitSpot && (spot.id == from.id || spot.Accessible)).ToList();
        foreach (var spot in spots)
        {
            var button = spotElementOrigin.Object.Copy<NextSpotButton>(ways.Object);
            button.SetSpot(spot, () => Answer(spot));
            if (spot.id == from.id) button.SetSelecting();
        }
        ways.Object.Active = spots.Exists(spot => spot.id != from.id);
        int rows = ways.Object.Active ? (spots.Count + ways.Columns - 1) / ways.Columns : 0;
        Rect.Size = Rect.Size with { Y = heightOfWords + rows * heightOfRow };
    }
}
