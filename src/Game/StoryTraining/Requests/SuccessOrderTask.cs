using Quorvin.Model;

namespace Quorvin.Network;

/// The line-ups for the training stories, or for one of them.
public class SuccessOrderTask(int? storyId = null) : ApiTask<PlayerSuccessOrder>(Get, "/success/orders")
{
    public override bool Available => Player.SuccessOrder.Data == null || storyId is { } id && Player.SuccessOrder.GetOrderByStoryId(id) == null;

    protected override void PrepareRequest()
    {
        if (storyId != null) AddRequestBody("storyId", storyId);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.SuccessOrder.Update(Answer);
    }
}
