namespace Quorvin.LocalServer;

/// Names the table whose rows a class reads.
[AttributeUsage(AttributeTargets.Class)]
public sealed class ServerTableAttribute(string path) : Attribute
{
    public string Path => path;
}
