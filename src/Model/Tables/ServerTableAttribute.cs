namespace Quorvin.Model;

/// Defines the table file for a row class of the server.
[AttributeUsage(AttributeTargets.Class)]
public sealed class ServerTableAttribute(string path) : Attribute
{
    public string Path => path;
}
