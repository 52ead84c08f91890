namespace Quorvin.Model;

/// The text for a member of an enumeration: a text key, or the text itself.
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumDescriptionAttribute(string description) : Attribute
{
    public string Description => description;
}
