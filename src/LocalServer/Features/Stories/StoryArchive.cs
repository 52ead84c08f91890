using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The stories that the player has read on the steps. Reading them again brings no rewards.
sealed class StoryArchive : Feature
{
    public StoryArchive()
    {
        Get("/orivelle_stairs/stories", c => new StoryChapter { chapterIds = [.. Read(c).Select(story => story.chapterId).Distinct()] });
        Get("/orivelle_stairs/stories/{0}", c => new StorySection
        {
            stageIds = [.. Read(c).Where(story => story.chapterId == c.Number(0)).Select(story => story.id)],
        });
    }

    static IEnumerable<OrivelleStairsStoryStage> Read(Call c) =>
        Master.OrivelleStairsStoryStage.Where(story => c.Save.Stair.IsCleared(story.id));
}
