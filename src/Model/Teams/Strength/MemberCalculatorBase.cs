/*
 * Scores a player for one place by adding up her status, potential and skills and multiplying them
 * by a factor for the place. The constructor fills the cache once, and the properties apply the
 * factor on reading. Subclasses supply that factor through CalcSuitabilityCorrection and can
 * override CountsAsPitcher to choose the status that counts. An empty place is allowed and scores
 * 0.
 */
using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// The strength of a player in one place of a team, calculated when the object is created.
public abstract class MemberCalculatorBase
{
    protected MemberCalculatorBase(IScoreCalculableCharacter? character)
    {
        // Must come before GetScoreCache, which calls the overrides of the subclass, and these
        // read Chara. They run before the body of a subclass constructor, so they can rely only on
        // fields with initializers.
        Chara = character;
        Cache = GetScoreCache();
    }

    public IScoreCalculableCharacter? Chara { get; }
    public ScoreCache Cache { get; }

    public int Score => Corrected(Cache.BaseScore);

    /// <summary>
    /// Multiplies both factors before the only rounding. Rounding Score first could add a point.
    /// </summary>
    public int ScoreWithCondition => (int)MathF.Ceiling(
        Cache.SuitabilityCorrection * Cache.BaseScore * CharacterEvaluationCorrector.GetConditionCorrectionOf(Character, Character?.condition ?? 0));

    public int StatusScore => Corrected(RoleStatusScore(Cache) + Cache.PotentialScore);
    public int InbornSkillScore => Corrected(Cache.InbornSkillScore);
    public int AvailableSkillScore => Corrected(Cache.AvailableSkillScore);

    protected Character? Character => Chara?.Character;

    /// She is in the team as a pitcher.
    protected bool HasPitchingRole => Character is { } character && character.IsPitcher() && Chara!.pitcherTurn > 0;

    /// <summary>
    /// Chooses only between the fielder and pitcher status. The potential follows HasPitchingRole,
    /// and mastery follows pitcherTurn.
    /// </summary>
    protected virtual bool CountsAsPitcher => HasPitchingRole;

    /// The factor for her strength in this place.
    protected abstract float CalcSuitabilityCorrection();

    /// <summary>
    /// A missing status counts as suitability 0.
    /// </summary>
    protected float FieldCorrection(Position.Index position) =>
        CharacterEvaluationCorrector.GetPositionCorrectionOf(Character?.FielderStatus?.suitability[position] ?? 0);

    protected float MoundCorrection(Position.Index position) =>
        CharacterEvaluationCorrector.GetPositionCorrectionOf(Character?.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(position) ?? 0);

    /// Her pitching role.
    protected Position.Index PitcherJob =>
        Chara is null or { id: 0 } ? Position.Index.None : CharacterEvaluationCorrector.PitcherTurnToPositionIndex((Position.PitcherTurn)Chara.pitcherTurn);

    ScoreCache GetScoreCache()
    {
        // Without a character the factor and all parts stay 0, and CalcSuitabilityCorrection isn't
        // called, so overrides can use Chara without a null check.
        if (Character is not { } character) return new();
        var cache = new ScoreCache
        {
            FielderStatusScore = ScoreParts.Of(character.FielderStatus),
            PitcherStatusScore = ScoreParts.Of(character.PitcherStatus),
            PotentialScore = ScoreParts.Of(character.Potential, HasPitchingRole),
            InbornSkillScore = character.InbornSkills.GetSkillEvaluation(),
            AvailableSkillScore = ScoreParts.OfUsableSkills(character, withTrust: true, withMastery: Chara!.pitcherTurn > 0),
            SuitabilityCorrection = CalcSuitabilityCorrection(),
        };
        cache.SkillScore = cache.InbornSkillScore + cache.AvailableSkillScore;
        // Needs SkillScore from the line before. The factor isn't included here, because the
        // properties apply it.
        cache.BaseScore = RoleStatusScore(cache) + cache.PotentialScore + cache.SkillScore;
        return cache;
    }

    int RoleStatusScore(ScoreCache cache) => CountsAsPitcher ? cache.PitcherStatusScore : cache.FielderStatusScore;

    /// <summary>
    /// Each part is rounded up by itself, so parts can exceed their total: with factor 0.5, parts
    /// of 3 and 5 become 2 and 3, but their sum of 8 becomes 4.
    /// </summary>
    int Corrected(int score) => (int)MathF.Ceiling(Cache.SuitabilityCorrection * score);
}
