/*
 * Ties planning cards to their conditions: each row names its card and spells the condition as
 * text, and the controller indexes the rows by planningCardId so that GetByCardId can fetch those
 * of one card.
 */
namespace Quorvin.Model.Master;

[MasterTable("success_planning_card_conditions")]
public class SuccessPlanningCardCondition : MasterRecord
{
    public int planningCardId;
    public string condition = "";
    public int value;

    /// <summary>
    /// Parsed from the text at each access and not stored, so a loop should read it once.
    /// </summary>
    public SuccessCardConditionEnum Condition => SuccessCardConditions.Parse(condition);
}

public class MasterSuccessPlanningCardConditionController : Table<SuccessPlanningCardCondition>
{
    /// <summary>
    /// Built on first access and then kept as long as this table object lives.
    /// </summary>
    RowIndex<int, SuccessPlanningCardCondition> Cards => field ??= new(this, row => row.planningCardId);

    public IReadOnlyList<SuccessPlanningCardCondition> GetByCardId(int cardId) => Cards.All(cardId);
}
