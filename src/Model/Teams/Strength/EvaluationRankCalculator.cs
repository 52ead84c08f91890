/*
 * Rates a card by adding up its status, potential and skills, without regard to a place in a team.
 * The constructor fills the cache through ReCalculate, and the score properties only combine the
 * cached parts, so a changed card keeps its old score until ReCalculate runs again. The static
 * methods preview a change of potential or skills and leave the given card as it is.
 * EvaluationScoreDiff then measures such a change.
 */
using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// The overall strength of a card, independent of its position. Cached until <see cref="ReCalculate"/>.
public class EvaluationRankCalculator
{
    /// The minimum scores for the ranks F to S.
    static readonly int[] RankBorders = [700, 1000, 1400, 1700, 2000, 2400, 2800];

    /// <summary>
    /// If false, the score uses the status without trust and leaves out the skills gained by trust,
    /// as in SceneEvaluationRankCalculator.
    /// </summary>
    readonly bool withTrust;

    public EvaluationRankCalculator(ICharacter character) : this(character, withTrust: true) { }

    protected EvaluationRankCalculator(ICharacter character, bool withTrust)
    {
        // Both fields must be set before ReCalculate, which reads them.
        Chara = character;
        this.withTrust = withTrust;
        ReCalculate();
    }

    public ICharacter Chara { get; }
    public ScoreCache Cache { get; private set; } = new();

    /// <summary>
    /// The cache holds both status scores and the choice is made on reading, but the potential was
    /// already converted for one kind of player in ReCalculate.
    /// </summary>
    public int StatusScoreRaw => (Chara.IsPitcherForThumbnail ? Cache.PitcherStatusScore : Cache.FielderStatusScore) + Cache.PotentialScore;
    public int InbornSkillScoreRaw => Cache.InbornSkillScore;
    public int AvailableSkillScoreRaw => Cache.AvailableSkillScore;
    public int EvaluationScoreRaw => StatusScoreRaw + AvailableSkillScoreRaw + InbornSkillScoreRaw;
    /// <summary>
    /// Rounded once, after the raw parts are added: 13995 is shown as 1400.
    /// </summary>
    public int EvaluationScore => ScoreParts.Shown(EvaluationScoreRaw);

    public RankEnum EvaluationRank => ToEvaluationRank(EvaluationScore);

    public void ReCalculate() => Cache = new()
    {
        FielderStatusScore = ScoreParts.Of(withTrust ? Chara.FielderStatus : Chara.FielderStatusWithoutTrust),
        PitcherStatusScore = ScoreParts.Of(withTrust ? Chara.PitcherStatus : Chara.PitcherStatusWithoutTrust),
        PotentialScore = ScoreParts.Of(Chara.Potential, Chara.IsPitcherForThumbnail),
        InbornSkillScore = Chara.InbornSkills.GetSkillEvaluation(),
        AvailableSkillScore = ScoreParts.OfUsableSkills(Chara, withTrust, withMastery: true),
    };

    /// <summary>
    /// The rank is the number of borders reached: 1400 reaches three of them and gives the value 3,
    /// while 699 gives 0.
    /// </summary>
    public static RankEnum ToEvaluationRank(int score) => (RankEnum)RankBorders.Count(border => score >= border);

    /// The difference after a change of the card.
    public static int EvaluationScoreDiff(ICharacter before, ICharacter after)
    {
        // Either card may have changed since its cache was filled, so both are refreshed before
        // the comparison. A missing evaluation counts as 0.
        before.Evaluation?.ReCalculate();
        after.Evaluation?.ReCalculate();
        return (after.Evaluation?.EvaluationScore ?? 0) - (before.Evaluation?.EvaluationScore ?? 0);
    }

    /// The card's potential after these others were used up for it.
    public static Potential CreatePotentialForSimulation(Character origin, List<Character> stuffs, List<CharacterMaterial> materials)
    {
        var sources = GetAllPotentialList(stuffs, materials);
        // Each kind of potential is simulated alone, with the ranks of the same kind from the
        // sources. From rank 2, sources of 4, 1 and 3 are tried as 1, 3, 4: the first has no
        // effect, the next raises it to 3 and the last to 4.
        return origin.Potential.Map((rank, kind) => SimulatePotential(rank, [.. sources.Select(kind)]));
    }

    public static List<Potential> GetAllPotentialList(List<Character> stuffList, List<CharacterMaterial> materials) =>
        [.. stuffList.Select(stuff => stuff.Potential).Distinct(), .. GetPotentialList(materials)];

    /// <summary>
    /// A material with amount 3 appears three times, because each unit can raise a rank by a step.
    /// </summary>
    public static List<Potential> GetPotentialList(List<CharacterMaterial> materials) =>
        [.. materials.SelectMany(material => Enumerable.Repeat(material.Potential, material.amount))];

    /// Each higher rank raises hers by one step, starting with the lowest.
    public static PotentialRank SimulatePotential(PotentialRank origin, List<PotentialRank> stuffRanks) =>
        stuffRanks.OrderBy(rank => rank.Value).Aggregate(origin, (reached, rank) => reached < rank ? reached + 1 : reached);

    /// A copy with one skill removed and another one added.
    public static Character CreateCharacterForSimulation(ICharacter origin, Skill? deleteSkill, Skill? addSkill)
    {
        // Changes go to a deep copy, so the skills of the origin stay as they are. The cast
        // requires a Character; another ICharacter throws an exception.
        var preview = ((Character)origin).DeepCopy();
        // Removes every skill with that id. Without a deleteSkill nothing matches and the list
        // stays complete.
        preview.AllSkills.RemoveAll(skill => skill.skillId == deleteSkill?.skillId);
        if (addSkill != null) preview.AllSkills.Add(new() { skillId = addSkill.skillId, isInborn = addSkill.isInborn, active = addSkill.active });
        return preview;
    }

    /// <summary>
    /// Wraps the master rows for the other overload. The skill to delete needs only its id, since
    /// nothing else is compared.
    /// </summary>
    public static Character CreateCharacterForSimulation(
        Character origin, Model.Master.Skill deleteSkillMaster, Model.Master.Skill addSkillMaster, bool isInbornSkill) => CreateCharacterForSimulation(
            origin, new() { skillId = deleteSkillMaster.id }, new() { skillId = addSkillMaster.id, isInborn = isInbornSkill, active = true });
}
