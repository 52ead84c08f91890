namespace Quorvin;

/// The kinds of match, for tests without the game's start.
static class Modes
{
    public static void Enter()
    {
        foreach (var mode in typeof(MatchMode).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(MatchMode))))
            MatchModes.Add((MatchMode)Activator.CreateInstance(mode)!);
    }
}
