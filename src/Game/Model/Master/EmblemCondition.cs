/*
 * Ties an emblem to a skill tree, a skill level and a number of characters.
 */
namespace Quorvin.Model.Master;

public class EmblemCondition : MasterRecord
{
    public int emblemId;
    public int requireSkillTreeId;
    public int requireSkillLevel;
    public int requireCharacterCount;
}

public class EmblemConditionContainer : ArrayContainer<EmblemCondition>;
