namespace Quorvin.LocalServer;

/// What the game asks for before the features exist that have something to tell. Wherever one answers, this is silent.
sealed class Closed : Feature
{
    public Closed()
    {
        Post("/apologies", _ => new Dictionary<string, int[]> { ["apologies"] = [] });
    }
}
