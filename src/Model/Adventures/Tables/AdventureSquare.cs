namespace Quorvin.Model.Master;

/// A place on a map. What is there differs from journey to journey.
[MasterTable("adventure_squares")]
public class AdventureSquare : MasterRecord
{
    /// Where every map begins. It has no row.
    public const int StartSquareId = 0;

    public int adventureMapId;
    public int turn; // its column; the start is in column 0
    public int orderNumber; // its row, from below; 3 is the middle

    public int[] NextSquareIdList => Manager.Master.AdventureSquareRoute.GetDestinationListBySquareId(id);
    public AdventureMap? BelongingMap => Manager.Master.AdventureMap.Get(adventureMapId);
}

public class MasterAdventureSquareController : Table<AdventureSquare>
{
    RowIndex<int, AdventureSquare> Maps => field ??= new(this, row => row.adventureMapId);

    public IReadOnlyList<AdventureSquare> GetSquaresByMapId(int mapId) => Maps.All(mapId);
}
