/*
 * Holds an opponent's player as received and makes her usable wherever the game expects an
 * ITeamMember or a character with a score. GetCharacter builds a card from the fields, and
 * Character keeps that card so that scores, skills and status lookups share it. Set the fields
 * before Character is first read, since only Train drops the card and has it rebuilt.
 */
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

/// A member of an opponent's team.
public class MatchDetailCharacter : IScoreCalculableCharacter, ITeamMember
{
    /// <summary>
    /// The card made from the fields below; null until Character is read, and again after Train.
    /// </summary>
    Character? reckoned;

    public int battingOrder;
    public int level;
    public int characterId;
    public int condition;
    public bool isHallOfFame;
    public Potential? potential;
    public List<Skill> skills = [];
    public Excesses? excesses;
    public int evaluationScore; // 0 lets the game calculate it
    public MatchDetailBaseballStatus? baseballStatus;
    public bool isCaptain;
    public List<Skill> trustNodeCaptainSkills = [];
    public Uniform? uniform; // of her school

    // For the match scripts, which can't access the tables.
    public int battingHand;
    public int throwingHand;
    public int skinCharacterId; // her identity, if only her values are those of characterId
    public List<BreakingBall> breakingBalls = [];
    public int pitcherMastery; // an additional skill, or 0

    public ulong id { get; set; }
    public int position { get; set; }
    public int pitcherTurn { get; set; }

    public Character Character => reckoned ??= GetCharacter();
    public Position.Index Position => (Position.Index)position;
    public Position.Index PitcherPosition => Model.Position.GetIndexByPitcherTurn((Position.PitcherTurn)pitcherTurn);
    public bool IsBenchMember => position == (int)Model.Position.Index.Bench;

    /// <summary>
    /// A score that was sent wins. Otherwise the card's own score counts, without the position
    /// coefficient of the ITeamMember version.
    /// </summary>
    public int EvaluationScore => evaluationScore != 0 ? evaluationScore : Character.Evaluation.EvaluationScore;

    int ITeamMember.battingOrder => battingOrder;
    Position.PitcherTurn ITeamMember.PitcherTurn => (Position.PitcherTurn)pitcherTurn;
    Enum.Element ITeamMember.Element => Character.CharacterMaster?.Element ?? Enum.Element.None;
    /// <summary>
    /// Scales the card's score by the coefficient of her target position and rounds up, so 1001 at
    /// 0.9 gives 901. The evaluationScore field isn't used here.
    /// </summary>
    int ITeamMember.EvaluationScore =>
        (int)MathF.Ceiling(Character.GetPositionCoefficientForEvaluationScore(TargetPosition) * Character.Evaluation.EvaluationScore);
    float ITeamMember.FetchStatusByType(int type) => Character.FetchStatusByType(type, TargetPosition);
    bool ITeamMember.HasSkill(int skillId) => Character.HasSkillInLink(skillId);

    /// <summary>
    /// A pitcher turn of 1 or more takes priority over the position, so a reliever on the bench is
    /// rated by her pitching role.
    /// </summary>
    Position.Index TargetPosition => pitcherTurn >= 1 ? PitcherPosition : Position;

    /// Multiplies her values, except for her pitch speed.
    /// <param name="stamina">A different factor for a pitcher's stamina.</param>
    public void Train(double times, double? stamina = null)
    {
        // A missing half is skipped. The values are overwritten, so repeated calls add up: 100
        // trained twice by 1.5 gives 150 and then 225.
        if (baseballStatus?.FielderStatus is { } field)
            (field.meet, field.power, field.agility, field.defence) = (Now(field.meet), Now(field.power), Now(field.agility), Now(field.defence));
        if (baseballStatus?.PitcherStatus is { } mound) (mound.control, mound.stamina) = (Now(mound.control), (int)(mound.stamina * (stamina ?? times)));
        // Without this, Character would go on returning the card with the old values.
        reckoned = null;

        // The cast cuts off the fraction: 75 times 1.5 is 112.5 and becomes 112.
        int Now(int status) => (int)(status * times);
    }

    /// A card with the values that the server has sent, regardless of the tables.
    public Character GetCharacter()
    {
        // awakedCount is 1 if the tables list characterId as the result of an awakening, otherwise
        // 0.
        var character = new Character
        {
            id = id,
            level = level,
            characterId = characterId,
            skinCharacterId = skinCharacterId,
            condition = condition,
            potential = potential,
            skills = skills,
            excesses = excesses,
            isHallOfFame = isHallOfFame,
            NotOwnCharacter = true,
            uniform = uniform,
            memorialLinks = [],
            awakedCount = Manager.Master.Awakening.GetByResultCharacterId(characterId) == null ? 0 : 1,
        };
        // A missing half is passed on as null.
        character.SetStatus(baseballStatus?.FielderStatus?.ToFielderStatus(), baseballStatus?.PitcherStatus?.ToPitcherStatus());
        return character;
    }
}
