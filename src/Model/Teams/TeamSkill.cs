using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

/// The bonuses of a line-up.
public class TeamSkill
{
    public int Rank { get; set; }
    public OffenseBonus OffenseBonus { get; } = new();
    public DefenseBonus DefenseBonus { get; } = new();

    public TeamSkillRank RankBonus => Manager.Master.TeamSkillRank.GetByRank(Rank) ?? TeamSkillRank.RankZero;

    /// The team is too weak for any bonus.
    public bool BonusLock => Rank < TeamSkillOracle.BonusStartRank;

    /// Four for offense, then four for defense. Those with rank 0 aren't active.
    public List<TeamSkillBonusRow> Bonuses =>
    [
        OffenseBonus.ElementBonus, OffenseBonus.LeadBonus, OffenseBonus.CleanupBonus, OffenseBonus.BottomBonus,
        DefenseBonus.InfielderBonus, DefenseBonus.OutFielderBonus, DefenseBonus.CenterLineBonus, DefenseBonus.PitcherBonus,
    ];

    /// The skills that the bonuses add in a match.
    public IEnumerable<int> EffectSkillIds => Bonuses.Prepend<TeamSkillRow>(RankBonus).Select(row => row.effectSkillId).Where(id => id != 0);

    public int GradePoint => RankBonus.GradePoint + OffenseBonus.GradePoint + DefenseBonus.GradePoint;
}
