/*
 * Tests the film player with small layouts kept in memory, so that the length of a film is known
 * and a broken one can be had at will. The constructor fills the content and shows a player, and
 * the tests prepare films by path, let time pass and count the calls to the completion callback.
 */
namespace Quorvin.Video;

public sealed class FilmTests : IDisposable
{
    readonly MemoryContent content = new();
    readonly TestHost host = new();
    readonly VideoPlayerWrapper player;
    int completed;

    public FilmTests()
    {
        // The film state lasts 2 seconds; the waits of 1 and 3 seconds in the first test lie on
        // either side of its end.
        content["layouts/Videos/Short.xml"] = """
            <Object size="1280x720" component="Animator FilmSound" cue="bgm_201">
              <controller>
                Film 2 -> End
                End
              </controller>
            </Object>
            """;
        content["layouts/Videos/Damaged.xml"] = "<Object size=";
        player = host.Show("""<VideoPlayerWrapper size="640x360"><Image name="rawImage" /></VideoPlayerWrapper>""").Get<VideoPlayerWrapper>()!;
    }

    public void Dispose() => content.Dispose();

    [Fact]
    public void A_film_plays_once_to_its_end()
    {
        AudioManager.I.PlayBgm(24);
        host.Seconds(1);
        Assert.True(player.Prepare("Videos/Short", () => completed++));
        player.PlayAfterWaitingPrepare();
        // Asking twice must neither start the film again nor report its end twice.
        player.PlayAfterWaitingPrepare();
        host.Seconds(1);
        long music = AudioManager.I.GetBgmTime();
        Assert.Equal(0, completed);
        host.Seconds(3);
        Assert.Equal(1, completed);

        // The game's own music was paused.
        Assert.Equal(music, AudioManager.I.GetBgmTime());
        // The music stays paused even after the film's end and goes on only once the player is
        // stopped.
        player.Stop();
        host.Seconds(1);
        Assert.True(AudioManager.I.GetBgmTime() > music);
    }

    [Fact]
    public void Only_a_killed_game_has_its_films_removed()
    {
        static string Folder(int process) => Path.Combine(Path.GetTempPath(), $"quorvin-films-{process}");
        // No process is expected to have the largest id, so that folder looks left behind, while
        // the other belongs to this very process.
        string killed = Folder(int.MaxValue), running = Folder(Environment.ProcessId);
        foreach (string folder in new[] { killed, running }) Directory.CreateDirectory(folder);
        // Starting a game does the clearing, so both folders have to exist before it.
        using (TestGame.New()) Assert.Equal((false, true), (Directory.Exists(killed), Directory.Exists(running)));
        Directory.Delete(running, true);
    }

    [Fact]
    public void Without_a_sound_film_something_else_must_be_shown()
    {
        // A missing or malformed film makes Prepare return false instead of throwing, and the same
        // player can still prepare a good one afterwards.
        Assert.False(player.Prepare("Videos/Missing", null));
        Assert.False(player.Prepare("Videos/Damaged", null));
        Assert.True(player.Prepare("Videos/Short", null));
    }

    [Fact]
    public void The_film_of_the_loading_screen_comes_to_its_end()
    {
        Assert.True(player.Prepare("Videos/Loading", () => completed++));
        player.Play();
        // Long enough for the film to finish, and the count shows that it reports its end just
        // once.
        host.Seconds(24);
        Assert.Equal(1, completed);
    }
}
