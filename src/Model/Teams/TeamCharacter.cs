using System.Text.Json.Serialization;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

/// One cell of a line-up. A card that the player doesn't own any more leaves it empty.
public class TeamCharacter : IScoreCalculableCharacter, ITeamMember
{
    public TeamCharacter() { }

    /// A candidate for some place.
    public TeamCharacter(ICharacter character) => (id, position) = (character.Id, (int)Model.Position.Index.None);

    public ulong id { get; set; } // 0 for an empty cell
    public int battingOrder { get; set; } // 1 to 9 start, 10 and above sit on the bench
    public int position { get; set; }
    public int pitcherTurn { get; set; }

    /// Of a candidate: the position that she is wanted for.
    [JsonIgnore] public Position.Index? Wanted { get; set; }

    /// Somebody who only helps out and belongs to no school.
    [JsonIgnore] public Character? Guest { get; init; }

    public Character? Character => Guest ?? (id == 0 ? null : Player.Character.GetCharacterById(id));
    public Position.Index Position => (Position.Index)position;
    public Position.PitcherTurn PitcherTurn => (Position.PitcherTurn)pitcherTurn;
    public Position.Index PitcherPosition => Model.Position.GetIndexByPitcherTurn(PitcherTurn);
    public bool IsBenchMember => Position == Model.Position.Index.Bench;
    public bool IsStartingMember => Position is not (Model.Position.Index.Bench or Model.Position.Index.None);

    /// In every match, or when the starter is tired.
    public bool Plays => IsStartingMember || pitcherTurn > 0;

    public bool IsUr => Character is { Rarity: RarityEnum.UR };
    public bool IsTwoWayUr => IsUr && Character!.IsPitcher();

    /// Where she is judged: by her job when she pitches.
    public Position.Index TargetPosition => Character == null ? Model.Position.Index.None : TargetPositionAllowEmpty;
    public Position.Index TargetPositionAllowEmpty => pitcherTurn >= 1 ? PitcherPosition : Position;

    /// What counts of her strength there.
    public int EvaluationScore => Character is { } character
        ? (int)MathF.Ceiling(character.GetPositionCoefficientForEvaluationScore(JudgedPosition) * character.Evaluation.EvaluationScore) : 0;

    /// It isn't what her card says.
    public bool IsStrengthChanged => Character is { } character && EvaluationScore != character.Evaluation.EvaluationScore;

    /// Somebody without a place counts as if she stood where she is wanted.
    public Position.Index JudgedPosition => Position != Model.Position.Index.None ? TargetPosition : Wanted ?? Model.Position.Index.None;

    Enum.Element ITeamMember.Element => Character?.CharacterMaster?.Element ?? Enum.Element.None;

    public float GetPositionCoefficient() => Character?.GetPositionCoefficient(TargetPosition) ?? 0;

    public float FetchStatusByType(int type) => Character?.FetchStatusByType(type, TargetPosition) ?? 0;

    public bool CanCoexistWith(Character other) => Character is not { } character || Character.CanCoexistWith(character, other);

    /// She may take this place. A free seat on the bench can still have the job of whoever sat there.
    public bool IsOpenTo(Character newcomer) => this is { IsBenchMember: true, id: 0 }
        || LineUpRules.MayStand(newcomer.IsPitcher(), newcomer.IsFielder(), Position, PitcherTurn);

    /// The same place with somebody in it as she isn't yet.
    public TeamCharacter PlayedBy(Character girl) =>
        new() { id = id > 0 ? id : girl.id, battingOrder = battingOrder, position = position, pitcherTurn = pitcherTurn, Guest = girl };

    public TeamCharacter Clone() => (TeamCharacter)MemberwiseClone();

    bool ITeamMember.HasSkill(int skillId) => Character?.HasSkillInLink(skillId) == true;
}
