/*
 * Describes a rank of the batting order team skill, with separate status averages for the plain
 * and the preferential case; MatchDetailTeamSkill refers to rows by id.
 */
namespace Quorvin.Model.Master;

public class TeamSkillElementBattingOrder : MasterRecord
{
    public int element;
    public string targetBattingOrder = "";
    public int requireStatusType;
    public int requireStatusAverage;
    public int rank;
    public int preferentialSkillId;
    public int preferentialStatusAverage;
    public int effectSkillId;
    public int imageId;
}

public class TeamSkillElementBattingOrderContainer : ArrayContainer<TeamSkillElementBattingOrder>;
