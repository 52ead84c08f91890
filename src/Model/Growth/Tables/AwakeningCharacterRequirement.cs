/*
 * Lists the cards that an awakening requires, one per row, and finds the rows by the awakening's
 * id.
 */
namespace Quorvin.Model.Master;

[MasterTable("awakening_character_requirements")]
public class AwakeningCharacterRequirement : MasterRecord
{
    public int awakeningId;
    public int characterId;
}

public class MasterAwakeningCharacterRequirementController : Table<AwakeningCharacterRequirement>
{
    /// <summary>
    /// Built at the first access and then kept, so later lookups don't create it again.
    /// </summary>
    RowIndex<int, AwakeningCharacterRequirement> Awakenings => field ??= new(this, row => row.awakeningId);

    public IReadOnlyList<AwakeningCharacterRequirement> GetByAwakeningId(int awakeningId) => Awakenings.All(awakeningId);
}
