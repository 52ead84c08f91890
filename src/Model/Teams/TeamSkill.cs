using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

/// What a line-up has earned together.
public class TeamSkill
{
    public int Rank { get; set; }
    public OffenseBonus OffenseBonus { get; } = new();
    public DefenseBonus DefenseBonus { get; } = new();

    public TeamSkillRank RankBonus => Manager.Master.TeamSkillRank.GetByRank(Rank) ?? TeamSkillRank.RankZero;

    /// The team is too weak for any bonus.
    public bool BonusLock => Rank < TeamSkillOracle.BonusStartRank;

    public int GradePoint => RankBonus.GradePoint + OffenseBonus.GradePoint + DefenseBonus.GradePoint;
}
