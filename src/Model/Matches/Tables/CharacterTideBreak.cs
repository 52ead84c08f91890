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

    /// Only the club's own girls have names in it.
    public string TitleOn(ICharacter card) => card.Uniform == null ? title : Localize.I.Get("MatchBenchTideBreak");
}

public class MasterCharacterTideBreakController : Table<CharacterTideBreak>
{
    RowIndex<int, CharacterTideBreak> Cards => field ??= new(this, row => row.characterId);

    public CharacterTideBreak? GetByCharacterId(int characterId) => Cards.First(characterId);
}
