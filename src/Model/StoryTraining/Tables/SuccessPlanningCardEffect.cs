/*
 * Ties planning cards to their effects: each row names its card and spells the effect as text,
 * with a flag that marks it as positive or not, and GetByCardId fetches a card's rows through an
 * index on planningCardId.
 */
namespace Quorvin.Model.Master;

[MasterTable("success_planning_card_effects")]
public class SuccessPlanningCardEffect : MasterRecord
{
    public int planningCardId;
    public bool positive;
    public string effect = "";
    public int value;

    /// <summary>
    /// Follows the text: a change to effect shows at the next access, since the parsed value isn't
    /// kept.
    /// </summary>
    public SuccessCardEffectEnum Effect => SuccessCardEffects.Parse(effect);
}

public class MasterSuccessPlanningCardEffectController : Table<SuccessPlanningCardEffect>
{
    RowIndex<int, SuccessPlanningCardEffect> Cards => field ??= new(this, row => row.planningCardId);

    public IReadOnlyList<SuccessPlanningCardEffect> GetByCardId(int cardId) => Cards.All(cardId);
}
