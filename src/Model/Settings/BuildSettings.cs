namespace Quorvin;

/// Values that the build sets: addresses, keys and tokens. They stand in "Directory.Build.props".
public static class BuildSettings
{
    public static string Get(string name) => AppContext.GetData($"Quorvin.{name}") as string
        ?? throw new InvalidOperationException($"The build has no setting 'Quorvin.{name}'");
}
