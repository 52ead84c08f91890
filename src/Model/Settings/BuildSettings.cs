namespace Quorvin;

/// Values that are set by the build: addresses, keys and tokens. They are defined in "Directory.Build.props".
public static class BuildSettings
{
    public static string Get(string name) => AppContext.GetData($"Quorvin.{name}") as string
        ?? throw new InvalidOperationException($"The build has no setting 'Quorvin.{name}'");
}
