namespace Quorvin.LocalServer;

/// What the game asks for before the features exist that have something to tell. Wherever one answers, this is silent.
sealed class Closed : Feature
{
    public Closed()
    {
        Lists("/broadcasts", "broadcasts");
        Lists("/success_stories", "chapters");
        Lists("/user/client_preferences");
        Post("/apologies", _ => new Dictionary<string, int[]> { ["apologies"] = [] });
    }

    Endpoint Lists(string path, params string[] names) => Get(path, _ => names.ToDictionary(name => name, _ => Array.Empty<int>()));
}
