/*
 * Describes a rank of the team skill for a position, with separate status averages for plain and
 * preferential cases.
 */
namespace Quorvin.Model.Master;

public class TeamSkillPosition : MasterRecord
{
    public string targetPosition = "";
    public int requireStatusAverage;
    public int rank;
    public int preferentialSkillId;
    public int preferentialStatusAverage;
    public int effectSkillId;
    public int imageId;
}

public class TeamSkillPositionContainer : ArrayContainer<TeamSkillPosition>;
