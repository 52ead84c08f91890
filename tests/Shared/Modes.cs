namespace Quorvin;

/// Registers the kinds of match for tests that don't start the game.
static class Modes
{
    public static void Enter()
    {
        foreach (var mode in typeof(MatchMode).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(MatchMode))))
            MatchModes.Add((MatchMode)Activator.CreateInstance(mode)!);
    }
}
