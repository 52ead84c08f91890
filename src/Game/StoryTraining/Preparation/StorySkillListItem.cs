using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Success;

/// A skill of a training story, with those who can learn it or with its price.
public sealed class StorySkillListItem : Component
{
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject learnersViewObject = null!, detailsViewObject = null!, noLearnerIndicator = null!;
    [Layout] readonly FaceRow faces = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly ExchangeResourcePart requireResource = null!;

    public void Init(SuccessPointExchange exchange, IReadOnlyList<Character> learners)
    {
        if (exchange.SkillMaster is { } skill)
        {
            skillTitle.SetSkill(skill);
            descriptionText.Value = skill.description;
        }
        requireResource.SetResource(new(exchange.RequireCardScore, exchange.RequireBondsEvidence));
        noLearnerIndicator.Active = learners.Count == 0;
        faces.Show(learners);
    }

    public void SetMode(bool details) => (learnersViewObject.Active, detailsViewObject.Active) = (!details, details);
}
