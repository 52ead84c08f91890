using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Network.StoryListSuccess;

/// The training stories that the player can read again.
public class ChaptersTask() : ApiTask<ChapterList>(Get, "/success_stories")
{
    protected override void UpdateModel() => Player.StoryListSuccess.Set(Answer);
}
