/*
 * Opens a place, or runs another action, in an AdvancedSchool whose stories are already read. The
 * Enter for a place marks the tips as shown and checks the name, then relies on the other one,
 * which moves the clock and supplies the records of rank, stairs and training.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.Model.Master;
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Workbench;

/// A school that has read and seen everything.
static class Memories
{
    const int Days = 13, Rank = 30;     // since the school was founded; all modes are unlocked

    /// <param name="place">The place to open, as in links.</param>
    public static IEnumerator Enter(string place) => Enter(() =>
    {
        TutorialData.SetTipsDisplayed([.. Enum.GetValues<TutorialTipsType>()], true);
        if (Places.Find(new ViewPath(place, false).Place) == null)
            Console.Error.WriteLine($"there is no place '{place}', but {string.Join(", ", Places.All.Select(known => known.Name).Order())}");
        // An unknown place only brings the message above; the change of scene is tried all the
        // same.
        SceneUtility.ChangeSceneByPath(place);
    });

    public static IEnumerator Enter(Action go) => AdvancedSchool.Enter(() =>
    {
        World.Current.Clock.Start += TimeSpan.FromDays(Days);
        return new()
        {
            ["user"] = new { youthRank = Rank },
            ["stair"] = new { stages = Manager.Master.OrivelleStairsStoryStage.ObjectList.ToDictionary(story => story.id, _ => new { cleared = true }) },
            ["training"] = new { stories = Manager.Master.SuccessStory.ObjectList.ToDictionary(story => story.id, story => new { dramas = DramasOf(story) }) },
        };
    }, go);

    /// <summary>
    /// Episodes belong together when their ids agree without the last two digits: the prologue 1201
    /// brings 1215 too. The practice scenes are added to every story.
    /// </summary>
    static IEnumerable<int> DramasOf(SuccessStory story) =>
        Manager.Master.Episode.Where(episode => episode.id / 100 == story.prologueEpisodeId / 100 || IsPractice(episode)).Select(episode => episode.id);

    // Each partner has one more scene.
    static bool IsPractice(Episode episode) => episode.Category == Episode.EpisodeCategoryEnum.SpecialPractice && episode.id % 10 == 1;
}
