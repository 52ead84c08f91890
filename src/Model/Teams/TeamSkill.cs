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

    /// What each bonus does in a match.
    public IEnumerable<int> EffectSkillIds => new TeamSkillRow[]
    {
        RankBonus, OffenseBonus.ElementBonus, OffenseBonus.LeadBonus, OffenseBonus.CleanupBonus, OffenseBonus.BottomBonus,
        DefenseBonus.InfielderBonus, DefenseBonus.OutFielderBonus, DefenseBonus.CenterLineBonus, DefenseBonus.PitcherBonus,
    }.Select(row => row.effectSkillId).Where(id => id != 0);

    public int GradePoint => RankBonus.GradePoint + OffenseBonus.GradePoint + DefenseBonus.GradePoint;
}
