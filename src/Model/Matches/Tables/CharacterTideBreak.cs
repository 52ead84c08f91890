namespace Quorvin.Model.Master;

[MasterTable("character_tide_breaks")]
public class CharacterTideBreak : MasterRecord
{
    public int characterId;
    public string title = "";
    public string introduction = "";
    public string description = "";
    public int imageId;
    public int bgmId;
}
