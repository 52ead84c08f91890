namespace Quorvin.Model.Master;

[MasterTable("character_tactic_arts")]
public class CharacterTacticArt : MasterRecord
{
    public int characterId;
    public string title = "";
    public string description = "";
    public bool animationExists;
    public int bgmId;
}
