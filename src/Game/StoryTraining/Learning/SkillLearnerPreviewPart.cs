namespace Quorvin.Success.SkillSelection;

/// The skills of one girl that come or go, and what they make of her.
public sealed class SkillLearnerPreviewPart : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text nameText = null!, strengthText = null!;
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
        strengthText.Value = before == after && learner.StrengthGain is > 0 and var gain ? Localize.I.Format("StoryTrainingStrengthGain", gain) : "";
        foreach (var exchange in learner.Exchanges.Where(exchange => exchange.Learned != exchange.Selection).OrderByDescending(exchange => exchange.Selection))
            skillOrigin.Copy<SkillSelectionPreviewSkillItem>(skills).SetSkill(exchange);
    }
}
