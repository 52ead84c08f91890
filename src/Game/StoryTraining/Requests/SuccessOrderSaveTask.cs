using Quorvin.Model;

namespace Quorvin.Network;

/// Keeps a line-up for a training story. One that has not changed is not sent.
public class SuccessOrderSaveTask(List<TeamCharacter> characters, int storyId) : ApiTask<PlayerSuccessOrder>(Patch, "/success/orders")
{
    readonly SuccessOrder order = new() { Characters = characters, StoryId = storyId, CaptainId = characters.FirstOrDefault()?.id ?? 0 };

    public override bool Available => Player.SuccessOrder.GetOrderByStoryId(storyId)?.IsEqual(order) != true;

    protected override void PrepareRequest()
    {
        AddRequestBody("order", order);
        AddRequestBody("storyId", storyId);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.SuccessOrder.Update(Answer);
    }
}
