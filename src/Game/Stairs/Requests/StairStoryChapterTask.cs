using Quorvin.Model;

namespace Quorvin.Network;

/// The chapters whose stories the player has read.
public class StairStoryChapterTask() : ApiTask<StoryChapter>(Get, "/orivelle_stairs/stories")
{
    public List<int> GetResultIds() => Answer?.chapterIds ?? [];
}
