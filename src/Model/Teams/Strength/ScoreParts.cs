using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Scene.Order;

/// The parts that are used in all scores of a player. Missing parts count as 0.
public static class ScoreParts
{
    /// Converts the internal strength to the displayed one, which is a tenth.
    public static int Shown(float score) => (int)MathF.Ceiling(score * 0.1f);

    public static int Of(FielderStatus? status) => status?.Total ?? 0;

    public static int Of(PitcherStatus? status) =>
        status == null ? 0 : status.accuracy + status.stamina + CharacterEvaluationCorrector.NormalizeBallSpeed(status.ballSpeed);

    public static int Of(Potential? potential, bool isPitcher) =>
        potential == null ? 0 : Of(potential, rank => Manager.Master.TeamGradeScorePotentialConversion.Get(isPitcher, rank));

    /// <param name="pointsOf">The points for a rank of each kind of potential.</param>
    public static int Of(Potential potential, Func<int, TeamGradeScorePotentialConversion?> pointsOf) =>
        (pointsOf(potential.Willpower.Value)?.willpower ?? 0)
        + (pointsOf(potential.Durability.Value)?.durability ?? 0)
        + (pointsOf(potential.Lucky.Value)?.lucky ?? 0)
        + (pointsOf(potential.Intelligence.Value)?.intelligence ?? 0)
        + (pointsOf(potential.Throwing.Value)?.throwing ?? 0)
        + (pointsOf(potential.BaseRunning.Value)?.baseRunning ?? 0)
        + (pointsOf(potential.BaseStealing.Value)?.baseStealing ?? 0)
        + (pointsOf(potential.Leadership.Value)?.leadership ?? 0)
        + (pointsOf(potential.Resiliency.Value)?.resiliency ?? 0)
        + (pointsOf(potential.Stretch.Value)?.stretch ?? 0)
        + (pointsOf(potential.Sharpness.Value)?.sharpness ?? 0)
        + (pointsOf(potential.Quick.Value)?.quick ?? 0);

    /// The skills that count in addition to talents.
    public static int OfUsableSkills(ICharacter character, bool withTrust, bool withMastery)
    {
        int score = character.AvailableSkills.GetSkillEvaluation() + character.SkillsByLink.GetSkillEvaluation();
        if (withTrust) score += character.SkillsByTrust.GetSkillEvaluation();
        if (withMastery && character.CharacterPitcherMastery is { } mastery) score += Manager.Master.Skill.Get(mastery.skillId)?.gradePoint ?? 0;
        return score;
    }
}
