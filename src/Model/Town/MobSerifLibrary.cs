/*
 * Looks up the girls' lines by id, time of day or profile; without a loaded library, the results
 * are null, empty or false.
 */
namespace Quorvin.TownMap.Data;

public sealed class MobSerifLibrary : DataLibrary<MobSerifLibrary>, IDataLibrary
{
    public static string Path => "Map/Data/MobSerifLibrary";

    public List<MobSerif> mobSerifs = [];

    /// <summary>
    /// Doesn't filter out obsolete or closed-place lines, unlike the search by time of day.
    /// </summary>
    public static MobSerif? GetById(int id) => I?.mobSerifs.Find(line => line.id == id);

    public static List<MobSerif> GetByTimePeriod(TimePeriod timePeriod) =>
        I?.mobSerifs.FindAll(line => !line.obsolete && line.timePeriod == timePeriod && line.SpawnEnable) ?? [];

    /// The girl can be met in town.
    public static bool ExistMobSerif(int profileId) => I?.mobSerifs.Exists(line => !line.obsolete && line.profileId == profileId) == true;
}
