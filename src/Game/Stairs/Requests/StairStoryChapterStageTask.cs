using Quorvin.Model;

namespace Quorvin.Network;

/// The stories of a chapter.
public class StairStoryChapterStageTask(int chapterId) : ApiTask<StorySection>(Get, $"/orivelle_stairs/stories/{chapterId}")
{
    public StorySection? results => Answer;
}
