namespace Quorvin.Model;

/// The player's cards in the reserve.
public class PlayerWarehousesController : PlayerModelController<PlayerCharacter>
{
    readonly CardList byId = new();

    /// Their number, as last reported by the server.
    public int Count { get; set; }

    public List<Character> Characters => Data?.characters ?? [];

    public override void Clear()
    {
        base.Clear();
        Count = 0;
    }

    public override bool IsValid() => Data?.characters != null;

    /// The list doesn't have to be loaded again.
    public bool IsUpToDate() => IsValid() && Count == Characters.Count;

    public bool Any(Predicate<Character> predicate) => Characters.Exists(predicate);

    public Character? GetCharacterById(ulong id) => Data?.characters is { } cards ? byId.Find(cards, id) : null;

    public List<Character> GetCharactersByProfileId(int id) => Characters.FindAll(character => character.CharacterProfileId == id);
}
