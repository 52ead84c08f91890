namespace Quorvin.Model.Master;

public class CharacterTacticArt : MasterRecord
{
    public int characterId;
    public string title = "";
    public string description = "";
    public bool animationExists;
    public int bgmId;
}

public class CharacterTacticArtContainer : ArrayContainer<CharacterTacticArt>;
