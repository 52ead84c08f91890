/*
 * Saves pictures of the competition's entry screen for someone to look at; it asserts nothing and
 * fails just when a step throws or a wait doesn't end.
 */
using Quorvin.Match;
using Quorvin.Scene;
using Quorvin.Scene.Competition;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin;

public sealed class Scratch
{
    static string Folder => Environment.GetEnvironmentVariable("SHEETS") ?? "/tmp/sheets";

    /// <summary>
    /// Creating a folder that exists does nothing, so no caller has to prepare it.
    /// </summary>
    static void Draw(TestGame game, string name) { Directory.CreateDirectory(Folder); game.Host.SavePicture($"{Folder}/{name}.png"); }

    /// <summary>
    /// The clock is set before the login, so that the answers belong to that day in March 2027. The
    /// competition's cache is dropped last, as it may hold another day's data.
    /// </summary>
    static void On(TestGame game, int day, int hour)
    {
        game.Host.World.Clock.Start = new(2027, 3, day, hour, 30, 0, game.Host.World.Clock.Start.Offset);
        game.Send(new LoginTask(), new ConstantsTask(), new UserTask());
        Player.Competition.CacheReset();
    }

    [Fact]
    public void Tour()
    {
        using var game = TestGame.Ready(whole: true);
        game.Become("user", new { youthRank = 20, act = 200, actMax = 200, clubBudget = 100000 });
        On(game, 5, 12);
        game.Send(new CompetitionTask());
        CompetitionTopScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<CompetitionTopScene>());
        game.Host.Seconds(1);
        Draw(game, "entry");
        game.Host.Seconds(1.5f);
        Draw(game, "entry-words");
        for (int i = 0; i < 8; i++) { game.Tap("dialogMask"); }
    }
}
