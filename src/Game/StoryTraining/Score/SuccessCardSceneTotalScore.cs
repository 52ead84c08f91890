/*
 * Coordinates the displays of the run's score: three strength lines, bonds, grade, next match and
 * wanted skill. UpdateScore animates towards a new score, UpdateScoreImmediate sets it without
 * counting, and UpdatePredictionScore adds the preview of the selected cards. Bonds pass through
 * ShowEvidence in both kinds of update, so displayEvidence and the match goal stay in step with
 * the numbers on screen.
 */
using System.Collections;
using Quorvin.Success.Data;

namespace Quorvin.SuccessCardGame.UI;

/// The total that the run has earned so far.
public sealed class SuccessCardSceneTotalScore : Component
{
    const float UsualTime = 0.575f, ShortTime = 0.383f;

    [Layout] readonly SuccessScoreLine power = null!, speed = null!, technique = null!;
    [Layout] readonly SuccessCardScoreDisplay bondsEvidence = null!;
    [Layout] readonly Text[] plusEvidence = [];
    [Layout] readonly RunGrade grade = null!;
    [Layout] readonly NextMatchGoal goal = null!;
    [Layout] readonly SkillGoal aim = null!;

    /// <summary>
    /// The bonds on screen, against which the next update measures its gain.
    /// </summary>
    SuccessBondsEvidence displayEvidence;

    static SuccessScore Current => SuccessCardManager.I.GameScore;

    public SkillGoal Aim => aim;

    /// From now on, also shows the conditions of the next match, and the skill that the points are saved for.
    public void SetRun(StorySession session) => (goal.Session, aim.Session) = (session, session);

    public IEnumerator UpdateScore() => UpdateScore(Current.CardScore, Current.BondsEvidence);

    public IEnumerator UpdateScore(SuccessCardScore score, SuccessBondsEvidence evidence)
    {
        // Has to come before the bonds are updated, because it would hide their new gain texts.
        ResetAllEffect();
        UpdateEvidence(evidence);
        var now = new SuccessScore(score, evidence, default);
        grade.RiseTo(now.Total);
        aim.Show(now);
        float time = StorySession.AnimationSkip ? ShortTime : UsualTime;
        // The single | is needed: it calls CountTo on all three lines, whereas || would stop at
        // the first that changes and leave the others at their old values. If none changes, there
        // is neither sound nor wait.
        if (!(power.CountTo(score.Power, time) | speed.CountTo(score.Speed, time) | technique.CountTo(score.Technique, time))) yield break;
        AudioManager.I.PlaySe(Sound.TrainingScore);
        yield return Wait.Seconds(time);
        ResetAllEffect();
    }

    public void UpdateScoreImmediate()
    {
        var score = Current;
        power.SetImmediate(score.CardScore.Power);
        speed.SetImmediate(score.CardScore.Speed);
        technique.SetImmediate(score.CardScore.Technique);
        // Goes past UpdateEvidence, so no gain is announced for bonds that the run already had.
        ShowEvidence(score.BondsEvidence);
        grade.Show(score.Total);
        aim.Show(score);
        ResetAllEffect();
    }

    /// <param name="cards">Slots of the hand, in the order of selection.</param>
    public void UpdatePredictionScore(IReadOnlyList<int> cards)
    {
        var gain = SuccessCardManager.I.GetScore(cards);
        power.SetPrediction(gain.Power);
        speed.SetPrediction(gain.Speed);
        technique.SetPrediction(gain.Technique);
        grade.ShowPrediction(gain.Sum);
        // The first selected card shows that the player continues, which ends the celebration of a
        // reached skill.
        if (cards.Count > 0) aim.GoOn();
    }

    void UpdateEvidence(SuccessBondsEvidence now)
    {
        // Read before ShowEvidence overwrites the field; otherwise the gain would be 0.
        var before = displayEvidence;
        if (before == now) return;
        ShowEvidence(now);
        var gain = now - before;
        ShowGain(plusEvidence[0], gain.Power);
        ShowGain(plusEvidence[1], gain.Speed);
        ShowGain(plusEvidence[2], gain.Technique);
    }

    void ShowEvidence(SuccessBondsEvidence evidence)
    {
        bondsEvidence.UpdateToSuccessBondsEvidence(displayEvidence = evidence);
        goal.Show(evidence);
    }

    static void ShowGain(Text text, int gain)
    {
        // A loss changes the total but gets no text of its own.
        if (gain <= 0) return;
        text.Value = $"+{gain:N0}";
        text.Object.Active = true;
        text.Rect.Pop();
    }

    void ResetAllEffect()
    {
        power.ResetEffect();
        speed.ResetEffect();
        technique.ResetEffect();
        foreach (var text in plusEvidence) text.Object.Active = false;
    }
}
