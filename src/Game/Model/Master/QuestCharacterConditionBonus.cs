/*
 * Ties a condition bonus to a quest step, an element and a profile, with an upper limit and a
 * duration.
 */
namespace Quorvin.Model.Master;

public class QuestCharacterConditionBonus : MasterRecord
{
    public int questStepId;
    public int element;
    public int profileId;
    public int upperLimit;
    public int bonusValue;
    public int duration;
}

public class QuestCharacterConditionBonusContainer : ArrayContainer<QuestCharacterConditionBonus>;
