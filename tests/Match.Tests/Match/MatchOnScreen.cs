using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Match;

/// For tests that play a match on its own screen.
public abstract class MatchOnScreen
{
    /// Steps of the speed button.
    protected const int Slowest = 0, SecondSpeed = 1, ThirdSpeed = 2, Fastest = 3;

    const float LongFrame = 0.2f; // long enough for a complete at-bat

    protected static int[] AllOrders => Exhibition.Playbook;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    protected TestHost host = null!;

    /// Repeats matches like the server.
    protected static MatchReplay Umpire { get; } = new(Content.MatchScript);

    /// MATCHES=200 continues for some minutes.
    protected static int Matches(int usually) => Environment.GetEnvironmentVariable("MATCHES") is { } count ? int.Parse(count) : usually;

    /// The orders that the player has learned.
    protected virtual int[] Playbook => [21103, 22103, 23602];

    /// The results of the first batters, by the numbers of the match scripts.
    protected int[] Plays { get; set; } = [];

    protected virtual PolicyNote Policy => PolicyNote.DefaultPolicy;

    protected Data.Game Open(int seed, SimpleStopTiming stops = SimpleStopTiming.NoStop, int speed = Fastest, bool goesOn = false, bool hasDuels = false)
    {
        var start = Prepare(seed, hasDuels, goesOn ? DataFolder.Root : null);
        ChooseSpeed(speed);
        var match = Ballgame.Begin(start);
        match.stopSetting.SimpleStopTiming = stops;
        host.World.Start("MatchAnimation");
        return match;
    }

    /// Without a screen.
    protected Data.Game PlayBall(int seed, SimpleStopTiming stops, bool hasDuels = false)
    {
        var match = Ballgame.BeginUnseen(Prepare(seed, hasDuels));
        match.stopSetting.SimpleStopTiming = stops;
        return match;
    }

    MatchStart Prepare(int seed, bool hasDuels, string? dataFolder = null)
    {
        host = new(dataFolder: dataFolder);
        SharedConstants.I = Content.Constants;
        Player.TutorialProgress.Set(new() { finished = true });
        MatchFocusSetting.FocusEnable = hasDuels;
        var rival = Orders.Of(Content, TrialSchools.Rival);
        var start = MatchStart.Of(Content, new() { batFirst = seed % 2 == 0, calledInning = 9, weather = 1, order = rival },
            Orders.Of(Content, TrialSchools.Home, firstId: 1), Playbook, Policy, seed);
        start.forced = Plays.Index().ToDictionary(play => 2 * play.Index + 2, play => new ForcedStep { result = play.Item });
        return start;
    }

    /// In the stored form.
    protected static void ChooseSpeed(int step) => Preferences.SetInt("GamePreference", step << 13 | 1 << 15);

    protected MatchAnimationScene Scene => host.World.Scenes.Find<MatchAnimationScene>()!;

    /// Plays to the next stop, whether there is something to decide or not.
    protected static void NextAtBat()
    {
        Game.Ui.Speed.StopDelay();
        Game.Ui.Speed.Play();
    }

    /// From one question to the next.
    protected static void LetPlayAndSkip()
    {
        Game.Ui.Speed.Play();
        Game.Ui.Speed.Skip();
    }

    /// Takes the player's energy. Free plays aren't free any more.
    /// <param name="withNose">Nor is a scratched nose.</param>
    protected static void TakeEnergy(bool withNose = false) => LuaHelper.Script.Run($"""
        local match = LatestMatch()
        match:PlayerTeam().cost = 0
        for _, order in ipairs(match.tactics) do
            if order.cost == 0 and (order.tidalCost > 0 or order.groupId == {(withNose ? Data.TacticGroup.ScratchNose : 0)}) then order.cost = 1 end
        end
        """);

    protected void PlayOn(Func<bool> end, int mostFrames = 5000, float frame = LongFrame)
    {
        for (int i = 0; !end(); i++)
        {
            Assert.True(i < mostFrames, "The match stands still");
            host.World.Step(frame);
            host.Step();
        }
    }
}
