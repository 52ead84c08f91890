namespace Quorvin.Model.TeamSkill;

/// What team skills ask about somebody in a line-up. Empty cells are no members.
public interface ITeamMember
{
    int battingOrder { get; }
    Position.Index Position { get; }
    Position.PitcherTurn PitcherTurn { get; }
    Enum.Element Element { get; }

    /// In the place where she is.
    int EvaluationScore { get; }

    float FetchStatusByType(int type);

    /// This skill or a higher level of it.
    bool HasSkill(int skillId);
}
