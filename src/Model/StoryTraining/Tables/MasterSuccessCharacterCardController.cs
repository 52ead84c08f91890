/*
 * Finds a girl's practice cards by characterId, through an index that is created on first use.
 * Deck and shop cards share it and are told apart by InShop, so shop rows alone give no deck card.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterSuccessCharacterCardController : Table<SuccessCharacterCard>
{
    RowIndex<int, SuccessCharacterCard> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<SuccessCharacterCard> GetByCharacterId(int characterId) => Cards.All(characterId);

    /// The practice card that she brings along.
    public SuccessCharacterCard? GetDeckCardByCharacterId(int characterId) => GetByCharacterId(characterId).FirstOrDefault(card => !card.InShop);

    public IEnumerable<SuccessCharacterCard> GetShopCardsByCharacterId(int characterId) => GetByCharacterId(characterId).Where(card => card.InShop);
}
