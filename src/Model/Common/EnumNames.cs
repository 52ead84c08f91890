namespace Quorvin;

/// Reads members of enumerations by their names. Numbers, and names with blanks around them, are none.
public static class EnumNames
{
    public static T Read<T>(string name, T otherwise = default) where T : struct, System.Enum =>
        System.Enum.TryParse(name, out T value) && value.ToString() == name ? value : otherwise;

    /// What follows the prefix, with or without colons in it: "BattingOrder::Lead" is BattingOrderLead.
    public static T Read<T>(string text, string prefix, T otherwise = default) where T : struct, System.Enum =>
        text.StartsWith(prefix, StringComparison.Ordinal) ? Read(text[prefix.Length..].Replace("::", ""), otherwise) : otherwise;
}
