using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("team_skill_ranks")]
public class MasterTeamSkillRankController : SOTableController<TeamSkillRank, TeamSkillRankContainer>
{
    public int GetMaxRank() => ObjectList.Select(row => row.rank).DefaultIfEmpty().Max();

    public TeamSkillRank? GetByRank(int rank) => ObjectList.Find(row => row.rank == rank);
}
