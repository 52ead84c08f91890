namespace Quorvin.LocalServer;

/// A received request, with its original method. A body that is too long is null.
sealed record Request(string Method, string Target, string Host, string Authorization, string Version, byte[]? Body)
{
    public string Path => Target.Split('?')[0];
    public string Query => Target[Path.Length..];
}
