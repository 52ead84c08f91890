namespace Quorvin.Network;

/// Keeps a run, so that it can be repeated.
public class SuccessLogTask(int storyId, int number) : ApiTask(Post, $"/success/stories/{storyId}/log")
{
    protected override void PrepareRequest() => AddRequestBody("number", number);
}
