/*
 * Stores what a partner asks for and gives at a level, and finds her rows through an index created
 * on first use. The lookup returns all her levels, so callers have to pick the right one.
 */
namespace Quorvin.Model.Master;

/// The goals and rewards of a partner at one of her levels.
[MasterTable("success_partner_character_levels")]
public class SuccessPartnerCharacterLevel : MasterRecord
{
    public int partnerCharacterId;
    public int level;
    public int requireIntimacy;
    public int specialTurnCount;
    public int targetPointPower;
    public int targetPointTechnique;
    public int targetPointSpeed;
    public int winEpisodeId;
    public int imageId;
    public string title = "";
    public string description = "";
}

public class MasterSuccessPartnerCharacterLevelController : Table<SuccessPartnerCharacterLevel>
{
    RowIndex<int, SuccessPartnerCharacterLevel> Partners => field ??= new(this, row => row.partnerCharacterId);

    /// <summary>
    /// The id is compared with partnerCharacterId, not with the id of the row.
    /// </summary>
    public IReadOnlyList<SuccessPartnerCharacterLevel> GetByCharacterId(int id) => Partners.All(id);
}
