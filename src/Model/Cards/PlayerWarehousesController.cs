namespace Quorvin.Model;

/// The cards that the player has put away.
public class PlayerWarehousesController : PlayerModelController<PlayerCharacter>
{
    readonly CardList byId = new();

    /// How many there are, as the server last said.
    public int Count { get; set; }

    public List<Character> Characters => Data?.characters ?? [];

    public override void Clear()
    {
        base.Clear();
        Count = 0;
    }

    public override bool IsValid() => Data?.characters != null;

    /// The list need not be fetched again.
    public bool IsUpToDate() => IsValid() && Count == Characters.Count;

    public bool Any(Predicate<Character> predicate) => Characters.Exists(predicate);

    public Character? GetCharacterById(ulong id) => Data?.characters is { } cards ? byId.Find(cards, id) : null;

    public List<Character> GetCharactersByProfileId(int id) => Characters.FindAll(character => character.CharacterProfileId == id);
}
