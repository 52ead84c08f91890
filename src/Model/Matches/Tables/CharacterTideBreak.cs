namespace Quorvin.Model.Master;

public class CharacterTideBreak : MasterRecord
{
    public int characterId;
    public string title = "";
    public string introduction = "";
    public string description = "";
    public int imageId;
    public int bgmId;
}

public class CharacterTideBreakContainer : ArrayContainer<CharacterTideBreak>;
