using Quorvin.Characters;

namespace Quorvin.Success;

/// The line-up for one story. Its girls are taken until it is deleted.
public sealed class OrderListOrderItem : Component
{
    [Layout] readonly Text storyName = null!, difficulty = null!;
    [Layout] readonly Portrait[] faces = [];
    [Layout] readonly SceneObject expiredLabel = null!;
    [Layout] readonly Button orderOrganizationButton = null!, deleteButton = null!;

    public void Init(SuccessOrder order, UserSuccessStory story, Action edit, Action delete)
    {
        (storyName.Value, difficulty.Value) = (story.title, Localize.I.Get($"StoryTrainingDifficulty{story.StoryDifficulty}"));
        expiredLabel.Active = order.Expired && !story.isEvent;
        foreach (var (i, face) in faces.Index())
        {
            var girl = order.Characters.ElementAtOrDefault(i)?.Character;
            face.Object.Active = girl != null;
            if (girl != null) face.Shot = new(PersonIds.Of(girl.CharacterProfileId)) { Crop = "card", Outfit = "match" };
        }
        orderOrganizationButton.OnOneClick(edit);
        deleteButton.OnOneClick(delete);
    }
}
