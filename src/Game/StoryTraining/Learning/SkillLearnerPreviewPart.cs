/*
 * Fills one summary card with a learner's grades and a row for each changed skill. SetLearner adds
 * rows and height to what is already there, so each copy of the card should be filled only once.
 */
namespace Quorvin.Success.SkillSelection;

/// The skills that a girl gains or loses, and the effect on her strength.
public sealed class SkillLearnerPreviewPart : Component
{
    const int Rows = 2;
    const float RowHeight = 44;

    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly Image beforeSkillGradeImage = null!, afterSkillGradeImage = null!;
    [Layout] readonly PostingArrow arrow = null!;
    [Layout] readonly SceneObject skillOrigin = null!, skills = null!, ranks = null!;

    public void SetLearner(Learner learner)
    {
        thumbnail.SetCharacter(learner.Character, skinOn: true);
        thumbnail.SetConditionActive(false);
        nameText.Value = learner.Character.ProfileMaster?.FullName ?? "";
        var (before, after) = (learner.GradeBefore, learner.GradeAfter);
        (beforeSkillGradeImage.Picture, afterSkillGradeImage.Picture) = (RankIcon.GetSprite(before), RankIcon.GetSprite(after));
        arrow.SetByValue(before, after);
        ranks.Active = before != after;
        // A gained skill is selected but not learned, a lost one learned but not selected. True
        // sorts above false here, so gained skills lead.
        var changes = learner.Exchanges.Where(exchange => exchange.Learned != exchange.Selection).OrderByDescending(exchange => exchange.Selection).ToList();
        foreach (var exchange in changes) skillOrigin.Copy<SkillSelectionPreviewSkillItem>(skills).SetSkill(exchange);
        // The card has room for two rows: 5 changes add 3 × 44 = 132 to its height.
        Rect.Height += Math.Max(0, changes.Count - Rows) * RowHeight;
    }
}
