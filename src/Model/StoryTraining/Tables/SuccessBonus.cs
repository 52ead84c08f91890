namespace Quorvin.Model.Master;

/// A card that adds another practice card to a story.
[MasterTable("success_bonuses")]
public class SuccessBonus : MasterRecord
{
    public int storyId;
    public int characterId;
    public int planningCardId;
    public int deployCategory; // 0 deck, 1 shop
    public int excessCountLimit; // the limit breaks that she needs for it

    public bool InShop => deployCategory == 1;

    public Model.SuccessPlanningCard? PlanningCard => Manager.Master.SuccessPlanningCard.Get(planningCardId) is { } card
        ? new(card, Model.SuccessPlanningCard.CardRootCategory.Bonus) { AdditionalCard = InShop }
        : null;

    public bool IsFor(Model.Character girl) => girl.characterId == characterId && girl.Excesses.Count() >= excessCountLimit;
}

public class MasterSuccessBonusController : Table<SuccessBonus>
{
    RowIndex<int, SuccessBonus> Stories => field ??= new(this, row => row.storyId);

    public IReadOnlyList<SuccessBonus> GetBonusListByStoryId(int storyId) => Stories.All(storyId);
}
