namespace Quorvin.Model.StoryListSuccess;

/// The training stories that the player can read again.
public class ChapterList
{
    public List<Chapter> chapters = [];
}
