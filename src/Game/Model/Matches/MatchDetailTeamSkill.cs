namespace Quorvin.Model;

/// The team skill of another school, as rows of the tables.
public partial class MatchDetailTeamSkill
{
    public int teamSkillRankId; // 0 for no team skill
    public int teamSkillElementCountId;
    public int[] teamSkillElementBattingOrderIds = [];
    public int[] teamSkillPositionIds = [];
    public int teamSkillPitcherId;
}
