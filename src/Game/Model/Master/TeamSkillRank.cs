/*
 * Ties an overall team skill rank to its effect, required score and character count.
 */
namespace Quorvin.Model.Master;

public class TeamSkillRank : MasterRecord
{
    public int rank;
    public int effectSkillId;
    public int requireEvaluationScore;
    public int requireCharacterCount;
}

public class TeamSkillRankContainer : ArrayContainer<TeamSkillRank>;
