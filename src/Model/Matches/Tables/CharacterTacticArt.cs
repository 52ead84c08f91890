namespace Quorvin.Model.Master;

[MasterTable("character_tactic_arts")]
public class CharacterTacticArt : MasterRecord
{
    public int characterId;
    public string title = "";
    public string description = "";
    public bool animationExists;
    public int bgmId;

    /// Only the club's own girls have names in it.
    public string TitleOn(ICharacter card) => card.Uniform == null ? title : Localize.I.Get("MatchBenchTacticArt");
}

public class MasterCharacterTacticArtController : Table<CharacterTacticArt>
{
    RowIndex<int, CharacterTacticArt> Cards => field ??= new(this, row => row.characterId);

    public CharacterTacticArt? GetByCharacterId(int characterId) => Cards.First(characterId);
}
