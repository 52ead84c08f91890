/*
 * Describes a rank of the element count team skill, with another rank for lack of the preferential
 * skill.
 */
namespace Quorvin.Model.Master;

public class TeamSkillElementCount : MasterRecord
{
    public int element;
    public int addBenchCount;
    public int rank;
    public int preferentialSkillId;
    public int rankWithoutPreferentialSkill;
    public int effectSkillId;
    public int imageId;
}

public class TeamSkillElementCountContainer : ArrayContainer<TeamSkillElementCount>;
