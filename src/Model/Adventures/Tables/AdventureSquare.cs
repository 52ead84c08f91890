namespace Quorvin.Model.Master;

/// A square on a map. Its contents differ between journeys.
[MasterTable("adventure_squares")]
public class AdventureSquare : MasterRecord
{
    /// The id of the start of every map, which has no row.
    public const int StartSquareId = 0;

    public int adventureMapId;
    public int turn; // its column; the start is in column 0
    public int orderNumber; // its row from the bottom; 3 is the middle

    public int[] NextSquareIdList => Manager.Master.AdventureSquareRoute.GetDestinationListBySquareId(id);
    public AdventureMap? BelongingMap => Manager.Master.AdventureMap.Get(adventureMapId);
}

public class MasterAdventureSquareController : Table<AdventureSquare>
{
    RowIndex<int, AdventureSquare> Maps => field ??= new(this, row => row.adventureMapId);

    public IReadOnlyList<AdventureSquare> GetSquaresByMapId(int mapId) => Maps.All(mapId);
}
