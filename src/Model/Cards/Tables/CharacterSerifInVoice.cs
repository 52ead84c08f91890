namespace Quorvin.Model.Master;

[MasterTable("character_serif_in_voices")]
public class CharacterSerifInVoice : MasterRecord
{
    public int characterProfileId;
    public int soundId;
    public int cueId;
    public string serif = "";
}
