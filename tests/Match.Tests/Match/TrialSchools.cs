using Quorvin.LocalServer;

namespace Quorvin.Match;

/// Two schools for tests that don't change with the game's own schools, because the result of a seed depends on the players.
static class TrialSchools
{
    public static readonly School Home = new()
    {
        palette = "home", badge = "clover", captain = 10,
        lineup = "8:1440012:15 3:1370022:15 7:1140012:15 9:1290012:15 5:1200012:15 2:1170012:15 4:1210012:15 6:1240012:15 1:1100012:15",
        bench = "1340012:15:2 1220022:15:4 1130022:15:0 1080012:15:0",
    };

    public static readonly School Rival = new()
    {
        palette = "crimson", badge = "sun", captain = 60,
        lineup = "7:1270012:16 6:1510022:16 5:1500012:16 3:1250012:16 4:1200012:16 9:1490022:16 8:1430022:16 2:1170012:16 1:1600012:16",
        bench = "1520012:16:2 1450012:16:4 1020022:16:0 1080012:16:0",
    };
}
