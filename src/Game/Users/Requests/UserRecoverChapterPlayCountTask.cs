using Quorvin.Model;

namespace Quorvin.Network;

/// Lets the player play a chapter again today, for stars.
public class UserRecoverChapterPlayCountTask(int chapterId) : ApiTask<RecoverChapterPlayCount>(Put, "/user/recover_chapter_play_count")
{
    public RecoverChapterPlayCount? RecoverChapterPlayCount => Answer;

    protected override void PrepareRequest() => AddRequestBody("chapterId", chapterId);

    protected override void UpdateModel()
    {
        if (Player.User.Data is { } held && Answer?.user is { } user) held.user = user;
    }
}
