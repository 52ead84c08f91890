namespace Quorvin.Model.Master;

[MasterTable("character_hall_of_fame_speeches")]
public class CharacterHallOfFameSpeech : MasterRecord
{
    public int characterProfileId;
    public string hallOfFameSpeech = "";
}
