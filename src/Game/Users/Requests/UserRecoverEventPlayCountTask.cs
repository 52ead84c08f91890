using Quorvin.Model;

namespace Quorvin.Network;

/// Lets the player play an event again today, for stars.
public class UserRecoverEventPlayCountTask(int eventId) : ApiTask<RecoverChapterPlayCount>(Put, "/user/recover_event_play_count")
{
    public RecoverChapterPlayCount? RecoverEventPlayCount => Answer;

    protected override void PrepareRequest() => AddRequestBody("eventId", eventId);

    protected override void UpdateModel()
    {
        if (Player.User.Data is { } held && Answer?.user is { } user) held.user = user;
    }
}
