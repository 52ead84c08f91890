namespace Quorvin.Model;

/// Names the table whose rows a class of the server reads.
[AttributeUsage(AttributeTargets.Class)]
public sealed class ServerTableAttribute(string path) : Attribute
{
    public string Path => path;
}
