namespace Quorvin;

/// Parses enumeration members by name only. Numbers, and names with spaces around them, are rejected.
public static class EnumNames
{
    public static T Read<T>(string name, T otherwise = default) where T : struct, System.Enum =>
        System.Enum.TryParse(name, out T value) && value.ToString() == name ? value : otherwise;

    /// Removes the prefix, with or without colons: "BattingOrder::Lead" is the same as BattingOrderLead.
    public static T Read<T>(string text, string prefix, T otherwise = default) where T : struct, System.Enum =>
        text.StartsWith(prefix, StringComparison.Ordinal) ? Read(text[prefix.Length..].Replace("::", ""), otherwise) : otherwise;
}
