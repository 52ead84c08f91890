/*
 * Links girls to practice cards and turns such a link into a card for a run. The controller finds
 * the rows by characterId, through an index created on first use, and InShop separates the deck
 * card from those for the shop.
 */
namespace Quorvin.Model.Master;

/// A practice card that a girl adds to a story.
[MasterTable("success_character_cards")]
public class SuccessCharacterCard : MasterRecord
{
    public int characterId;
    public int deployCategory; // 0 deck, 1 shop
    public int planningCardId;

    public bool InShop => deployCategory == 1;

    /// <summary>
    /// Creates a new card on each read, so changes to its lifetime don't carry over to the next
    /// one. Null if the table has no such card.
    /// </summary>
    public Model.SuccessPlanningCard? PlanningCard => Manager.Master.SuccessPlanningCard.Get(planningCardId) is { } card
        ? new(card, Model.SuccessPlanningCard.CardRootCategory.Order) { AdditionalCard = InShop }
        : null;
}

public class MasterSuccessCharacterCardController : Table<SuccessCharacterCard>
{
    RowIndex<int, SuccessCharacterCard> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<SuccessCharacterCard> GetByCharacterId(int characterId) => Cards.All(characterId);

    /// The practice card of a girl.
    public SuccessCharacterCard? GetDeckCardByCharacterId(int characterId) => GetByCharacterId(characterId).FirstOrDefault(card => !card.InShop);

    public IEnumerable<SuccessCharacterCard> GetShopCardsByCharacterId(int characterId) => GetByCharacterId(characterId).Where(card => card.InShop);
}
