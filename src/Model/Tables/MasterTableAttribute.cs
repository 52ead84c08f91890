namespace Quorvin;

/// The server's name for a master table.
[AttributeUsage(AttributeTargets.Class)]
public sealed class MasterTableAttribute(string tableName) : Attribute
{
    public string TableName => tableName;
}
