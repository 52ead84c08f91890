/*
 * Describes a rank of the pitcher team skill, with separate evaluation scores for the plain and
 * the preferential case.
 */
namespace Quorvin.Model.Master;

public class TeamSkillPitcher : MasterRecord
{
    public string targetReliefSetting = "";
    public int requireEvaluationScore;
    public int rank;
    public int preferentialSkillId;
    public int preferentialEvaluationScore;
    public int effectSkillId;
    public int imageId;
}

public class TeamSkillPitcherContainer : ArrayContainer<TeamSkillPitcher>;
