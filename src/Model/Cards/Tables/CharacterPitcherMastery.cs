namespace Quorvin.Model.Master;

[MasterTable("character_pitcher_masteries")]
public class CharacterPitcherMastery : MasterRecord
{
    public int characterId;
    public int skillId;
}
