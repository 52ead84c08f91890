namespace Quorvin.LocalServer;

/// What arrived, with the method that was meant. A body that is too long is missing.
sealed record Request(string Method, string Target, string Host, string Authorization, string Version, byte[]? Body)
{
    public string Path => Target.Split('?')[0];
    public string Query => Target[Path.Length..];
}
