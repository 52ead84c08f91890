/*
 * Finds places in town by id, and gives null when the library or the place is missing.
 */
namespace Quorvin.Scene;

public sealed class TownMapSpotLibrary : DataLibrary<TownMapSpotLibrary>, IDataLibrary
{
    public static string Path => "Map/Data/TownMapSpotLibrary";

    public List<TownMapSpotData> townMapSpots = [];

    public static TownMapSpotData? GetById(int id) => I?.townMapSpots.Find(spot => spot.id == id);
}
