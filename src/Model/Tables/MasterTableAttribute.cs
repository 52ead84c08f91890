namespace Quorvin;

/// The name that the server has for a master table.
[AttributeUsage(AttributeTargets.Class)]
public sealed class MasterTableAttribute(string tableName) : Attribute
{
    public string TableName => tableName;
}
