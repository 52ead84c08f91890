namespace Quorvin.Network;

/// Forgets the line-up for a training story.
public class SuccessOrderDeleteTask(int storyId) : ApiTask(Delete, "/success/orders")
{
    protected override void PrepareRequest() => AddRequestBody("storyId", storyId);

    protected override void UpdateModel() => Player.SuccessOrder.Data?.Orders.RemoveAll(order => order.StoryId == storyId);
}
