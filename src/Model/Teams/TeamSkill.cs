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

    /// Four for offence, then four for defence. Those of rank 0 aren't earned.
    public List<TeamSkillBonusRow> Bonuses =>
    [
        OffenseBonus.ElementBonus, OffenseBonus.LeadBonus, OffenseBonus.CleanupBonus, OffenseBonus.BottomBonus,
        DefenseBonus.InfielderBonus, DefenseBonus.OutFielderBonus, DefenseBonus.CenterLineBonus, DefenseBonus.PitcherBonus,
    ];

    /// What each bonus does in a match.
    public IEnumerable<int> EffectSkillIds => Bonuses.Prepend<TeamSkillRow>(RankBonus).Select(row => row.effectSkillId).Where(id => id != 0);

    public int GradePoint => RankBonus.GradePoint + OffenseBonus.GradePoint + DefenseBonus.GradePoint;
}
