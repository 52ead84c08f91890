using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Success;

/// A skill of a training story, with the girls who can learn it or with its price.
public sealed class StorySkillListItem : Component
{
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject learnersViewObject = null!, detailsViewObject = null!, specialty = null!;
    [Layout] readonly FaceRow faces = null!;
    [Layout] readonly Text descriptionText = null!, elsewhere = null!;
    [Layout] readonly ExchangeResourcePart requireResource = null!;

    /// <param name="storyId">The current story. Skills from another one name that story instead of a price.</param>
    public void Init(SuccessPointExchange exchange, IReadOnlyList<Character> learners, int storyId)
    {
        if (exchange.SkillMaster is { } skill)
        {
            skillTitle.SetSkill(skill);
            descriptionText.Value = skill.description;
        }
        bool here = exchange.storyId == storyId;
        elsewhere.Value = here ? "" : Player.SuccessStory.Teaching(exchange.skillId).MaxBy(story => story.Playable) is { } other
            ? Localize.I.Format("StoryTrainingElsewhere", other.title, other.DifficultyName)
            : Localize.I.Get("StoryTrainingAnotherStory");
        specialty.Active = here && exchange.recommended;
        requireResource.Object.Active = here;
        requireResource.SetResource(exchange.RequireResource);
        faces.Show(learners);
    }

    public void SetMode(bool details) => (learnersViewObject.Active, detailsViewObject.Active) = (!details, details);
}
