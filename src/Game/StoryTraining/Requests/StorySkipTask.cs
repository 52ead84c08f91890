namespace Quorvin.Network;

/// Repeats a run that the player has finished before.
public class StorySkipTask(int storyId) : StoryEndTask<StorySkipTask.StorySkipResponse>($"/success/stories/{storyId}/skip")
{
    public sealed class StorySkipResponse : StoryFinishResponse
    {
        public int ticketReturnedNum;
    }
}
