namespace Quorvin.Model;

/// What the player reads for a member of an enumeration: a key of the text tables, or the text itself.
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumDescriptionAttribute(string description) : Attribute
{
    public string Description => description;
}
