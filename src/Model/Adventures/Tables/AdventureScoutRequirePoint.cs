/*
 * Prices an invitation by base rarity, current rarity and whether the girl is a pitcher.
 */
namespace Quorvin.Model.Master;

/// The cost of inviting a girl.
[MasterTable("adventure_scout_require_points")]
public class AdventureScoutRequirePoint : MasterRecord
{
    public int baseRarity;
    public int rarity;
    public bool isPitcher;
    public int point;
}

public class MasterAdventureScoutRequirePointController : Table<AdventureScoutRequirePoint>
{
    /// <summary>
    /// All three columns must match. Both a null character and a combination without a row cost 0.
    /// </summary>
    public int GetRequirePoint(Model.Character? character) => character == null ? 0 : ObjectList.Find(row =>
        row.baseRarity == (int)character.BaseRarity && row.rarity == (int)character.Rarity && row.isPitcher == character.IsPitcherForThumbnail)?.point ?? 0;
}
