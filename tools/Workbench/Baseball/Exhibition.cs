using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Scene.MatchSetting;
using School = Quorvin.LocalServer.School;

namespace Quorvin.Workbench.Baseball;

/// Lets the schools of the game play against each other.
sealed class Exhibition
{
    /// The best learnable orders of every kind.
    public static readonly int[] Playbook = [.. new GameContent(GameServer.FindAssets(), "ja").Table<TacticNode>()
        .GroupBy(node => node.iconType, node => node.tacticId).Select(levels => levels.Max())];

    /// The history of a player who lets the game decide.
    public const string LeftToBench = """[{"step":0,"id":1,"tidal":false,"members":[]}]""";

    /// The history of a player who skips the match.
    public const string Unwatched = """[{"step":0,"id":1,"tidal":false,"members":[]},{"step":0,"isAsked":false,"isAlone":true}]""";

    public GameContent Content { get; }
    public School[] Schools { get; }

    readonly MatchDetailOrder[] home, away;

    public Exhibition(string language = "ja")
    {
        Content = new(GameServer.FindAssets(), language);
        Schools = [.. Content.Table<School>()];
        away = [.. Schools.Select(school => Orders.Of(Content, school))];
        home = [.. Schools.Select(school => Orders.Of(Content, school.Squad with { Uniform = null }, firstId: 1))];
    }

    /// The index of the school with that number, which starts at 1.
    public int PlaceOf(int number) =>
        number > 0 && number <= Schools.Length ? number - 1 : throw new FileNotFoundException($"there is no school {number}, only 1 to {Schools.Length}");

    public MatchReplay Replay() => new(Content.MatchScript);

    public MatchStart Start(int seed, int own, int rival, params int[] tactics) => Start(seed, home[own], rival, tactics);

    public MatchStart Start(int seed, MatchDetailOrder own, int rival, params int[] tactics) => Start(seed, own, away[rival], tactics);

    public MatchStart Start(int seed, MatchDetailOrder own, MatchDetailOrder rival, params int[] tactics) => MatchStart.Of(
        Content, new() { batFirst = seed % 2 == 0, calledInning = 9, weather = 1, order = rival }, own, tactics, PolicyNote.DefaultPolicy, seed);

    /// A match on the steps, with a side that gives orders.
    public static Game PlayBall(MatchStart start)
    {
        _ = new TestHost();
        ServerConstants.Read();
        Player.TutorialProgress.Set(new() { finished = true });
        MatchFocusSetting.Init();
        var match = Ballgame.BeginUnseen(start);
        match.stopSetting.SimpleStopTiming = SimpleStopTiming.AtPinchOrChance;
        return match;
    }

    /// A school's team with all values multiplied.
    public MatchDetailOrder Stronger(int school, double factor)
    {
        var team = Orders.Of(Content, Schools[school], firstId: 1);
        foreach (var member in team.characters)
        {
            member.Train(factor);
            if (member.baseballStatus?.PitcherStatus is { } pitcher) pitcher.ballSpeed = (int)Math.Round(85 + (pitcher.ballSpeed - 85) * Math.Sqrt(factor));
        }
        return team;
    }
}
