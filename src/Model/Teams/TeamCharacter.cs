using System.Text.Json.Serialization;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

/// One cell of a line-up. It is empty if the player no longer owns the card.
public class TeamCharacter : IScoreCalculableCharacter, ITeamMember
{
    public TeamCharacter() { }

    /// Creates a candidate for a place.
    public TeamCharacter(ICharacter character) => (id, position) = (character.Id, (int)Model.Position.Index.None);

    public ulong id { get; set; } // 0 for an empty cell
    public int battingOrder { get; set; } // 1 to 9 are starters, from 10 on the bench
    public int position { get; set; }
    public int pitcherTurn { get; set; }

    /// For a candidate: the position that she is to fill.
    [JsonIgnore] public Position.Index? Wanted { get; set; }

    /// A helper without a school.
    [JsonIgnore] public Character? Guest { get; init; }

    public Character? Character => Guest ?? (id == 0 ? null : Player.Character.GetCharacterById(id));
    public Position.Index Position => (Position.Index)position;
    public Position.PitcherTurn PitcherTurn => (Position.PitcherTurn)pitcherTurn;
    public Position.Index PitcherPosition => Model.Position.GetIndexByPitcherTurn(PitcherTurn);
    public bool IsBenchMember => Position == Model.Position.Index.Bench;
    public bool IsStartingMember => Position is not (Model.Position.Index.Bench or Model.Position.Index.None);

    /// True for starters, and for relievers who replace them when they are tired.
    public bool Plays => IsStartingMember || pitcherTurn > 0;

    public bool IsUr => Character is { Rarity: RarityEnum.UR };
    public bool IsTwoWayUr => IsUr && Character!.IsPitcher();

    /// The position for which she is rated. For pitchers, this is their role.
    public Position.Index TargetPosition => Character == null ? Model.Position.Index.None : TargetPositionAllowEmpty;
    public Position.Index TargetPositionAllowEmpty => pitcherTurn >= 1 ? PitcherPosition : Position;

    /// Her effective strength in that position.
    public int EvaluationScore => Character is { } character
        ? (int)MathF.Ceiling(character.GetPositionCoefficientForEvaluationScore(JudgedPosition) * character.Evaluation.EvaluationScore) : 0;

    /// It differs from the strength on her card.
    public bool IsStrengthChanged => Character is { } character && EvaluationScore != character.Evaluation.EvaluationScore;

    /// A candidate is rated for the position that she is to fill.
    public Position.Index JudgedPosition => Position != Model.Position.Index.None ? TargetPosition : Wanted ?? Model.Position.Index.None;

    Enum.Element ITeamMember.Element => Character?.CharacterMaster?.Element ?? Enum.Element.None;

    public float GetPositionCoefficient() => Character?.GetPositionCoefficient(TargetPosition) ?? 0;

    public float FetchStatusByType(int type) => Character?.FetchStatusByType(type, TargetPosition) ?? 0;

    public bool CanCoexistWith(Character other) => Character is not { } character || Character.CanCoexistWith(character, other);

    /// She can take this place. A free seat on the bench may still have the role of the previous girl.
    public bool IsOpenTo(Character newcomer) => this is { IsBenchMember: true, id: 0 }
        || LineUpRules.MayStand(newcomer.IsPitcher(), newcomer.IsFielder(), Position, PitcherTurn);

    /// The same place with a modified version of the girl.
    public TeamCharacter PlayedBy(Character girl) =>
        new() { id = id > 0 ? id : girl.id, battingOrder = battingOrder, position = position, pitcherTurn = pitcherTurn, Guest = girl };

    public TeamCharacter Clone() => (TeamCharacter)MemberwiseClone();

    bool ITeamMember.HasSkill(int skillId) => Character?.HasSkillInLink(skillId) == true;
}
