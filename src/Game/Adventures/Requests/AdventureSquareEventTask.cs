namespace Quorvin.Network.Adventure;

/// Decides what to do at an event.
public class AdventureSquareEventTask(int choiceId) : ApiTask<AdventureRewardResponse>(Post, "/adventures/squares/event")
{
    public AdventureRewardResponse? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("adventureSquareEventChoiceId", choiceId);
}
