namespace Quorvin.Success;

/// The saved line-up for one story. Its girls can't be used elsewhere until it is deleted.
public sealed class OrderListOrderItem : Component
{
    [Layout] readonly Text storyName = null!, difficulty = null!;
    [Layout] readonly FaceRow faces = null!;
    [Layout] readonly SceneObject expiredLabel = null!;
    [Layout] readonly Button orderOrganizationButton = null!, deleteButton = null!;

    public void Init(SuccessOrder order, UserSuccessStory story, Action edit, Action delete)
    {
        (storyName.Value, difficulty.Value) = (story.title, story.DifficultyName);
        expiredLabel.Active = order.Expired && !story.isEvent;
        faces.Show(order.Characters.Select(place => place.Character));
        orderOrganizationButton.OnOneClick(edit);
        deleteButton.OnOneClick(delete);
    }
}
