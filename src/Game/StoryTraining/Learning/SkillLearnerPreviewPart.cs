namespace Quorvin.Success.SkillSelection;

/// The skills of one girl that come or go.
public sealed class SkillLearnerPreviewPart : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly Image beforeSkillGradeImage = null!, afterSkillGradeImage = null!;
    [Layout] readonly PostingArrow arrow = null!;
    [Layout] readonly SceneObject skillOrigin = null!, skills = null!;

    public void SetLearner(Learner learner)
    {
        thumbnail.SetCharacter(learner.Character, skinOn: true);
        thumbnail.SetConditionActive(false);
        nameText.Value = learner.Character.ProfileMaster?.FullName ?? "";
        var (before, after) = (learner.GradeBefore, learner.GradeAfter);
        (beforeSkillGradeImage.Picture, afterSkillGradeImage.Picture) = (RankIcon.GetSprite(before), RankIcon.GetSprite(after));
        arrow.SetByValue(before, after);
        foreach (var exchange in learner.Exchanges.Where(exchange => exchange.Learned != exchange.Selection).OrderByDescending(exchange => exchange.Selection))
            skillOrigin.Copy<SkillSelectionPreviewSkillItem>(skills).SetSkill(exchange);
    }
}
