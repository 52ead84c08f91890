/*
 * Describes one map of a journey and finds the maps of an adventure through an index on
 * adventureId.
 */
namespace Quorvin.Model.Master;

[MasterTable("adventure_maps")]
public class AdventureMap : MasterRecord
{
    public const string DefaultBgPath = "Background/OrivelleAdventure/Pre_adventure_BG";

    public int adventureId;
    public int orderNumber;
    public string bgPath = "";

    /// <summary>
    /// An empty path in the row selects the default background.
    /// </summary>
    public string BgPath => bgPath == "" ? DefaultBgPath : bgPath;

    public IReadOnlyList<AdventureSquare> GetAllSquare() => Manager.Master.AdventureSquare.GetSquaresByMapId(id);
}

public class MasterAdventureMapController : Table<AdventureMap>
{
    /// <summary>
    /// Built on first use and then kept for later lookups.
    /// </summary>
    RowIndex<int, AdventureMap> Adventures => field ??= new(this, row => row.adventureId);

    public IReadOnlyList<AdventureMap> GetMapsByAdventureId(int adventureId) => Adventures.All(adventureId);
}
