/*
 * Holds the category numbers of character skills and captain skills.
 */
namespace Quorvin.Model.Constants;

public class TrustNodeSkillCategoryType
{
    public int characterSkill;
    public int captainSkill;
}
