namespace Quorvin.Model.Master;

[MasterTable("awakening_character_requirements")]
public class AwakeningCharacterRequirement : MasterRecord
{
    public int awakeningId;
    public int characterId;
}
