namespace Quorvin.Model.TeamSkill;

/// The data about a member of a line-up that team bonuses need. Empty cells are not members.
public interface ITeamMember
{
    int battingOrder { get; }
    Position.Index Position { get; }
    Position.PitcherTurn PitcherTurn { get; }
    Enum.Element Element { get; }

    /// Her strength in her current place.
    int EvaluationScore { get; }

    float FetchStatusByType(int type);

    /// She has this skill or a higher level of it.
    bool HasSkill(int skillId);
}
