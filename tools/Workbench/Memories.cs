using System.Collections;
using System.Text.Json;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Manager.Network;
using Quorvin.Model;
using Quorvin.Network;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A school that has read and seen everything, with a server of its own.
static class Memories
{
    const int Days = 13, Rank = 30;     // since the school was founded; where all modes are open

    /// <param name="place">Where it looks back, as in links.</param>
    public static IEnumerator Enter(string place)
    {
        string folder = DataFolder.Of("server");
        using (var server = Serve())
        {
            Announcement.UpdateDisplaySkip();
            LocalGame.StartReady(server, whole: false);
            yield return WholeGame.ComeHome();
        }
        SchoolFile.Change(folder, "user", JsonSerializer.Serialize(new { youthRank = Rank }));
        SchoolFile.Change(folder, "stair", JsonSerializer.Serialize(new { stages = Manager.Master.OrivelleStairsStoryStage.ObjectList.ToDictionary(story => story.id, _ => new { cleared = true }) }));
        SchoolFile.Change(folder, "training", JsonSerializer.Serialize(new
        {
            stories = Manager.Master.SuccessStory.ObjectList.ToDictionary(story => story.id, story => new
            {
                dramas = Manager.Master.Episode.ObjectList.Where(episode => episode.id / 100 == story.prologueEpisodeId / 100 || IsPractice(episode)).Select(episode => episode.id),
            }),
        }));
        World.Current.Clock.Start += TimeSpan.FromDays(Days);
        using var again = Serve();
        EnvironmentSetting.UseLocalServer(again.Address);
        yield return NetworkManager.I.RequestSerialAsync(new(new LoginTask(), new UserTask()));
        SceneUtility.ChangeSceneByPath(place);
        while (true) yield return null;
    }

    // Each partner has one more to show.
    static bool IsPractice(Model.Master.Episode episode) => episode.Category == Model.Master.Episode.EpisodeCategoryEnum.SpecialPractice && episode.id % 10 == 1;

    static WebHost Serve() => WebHost.Start(new(DataFolder.Of("server")) { Clock = World.Current.Clock });
}
