/*
 * Turns enumeration members into text: the description is looked up as a text key, or used as it
 * is if no such key exists. Members without a description give their name.
 */
using System.Reflection;

namespace Quorvin.Model;

public static class EnumExtension
{
    /// <summary>
    /// Null for values that aren't enumerations, and for numbers without a named member, since no
    /// field has such a name.
    /// </summary>
    public static T? GetEnumAttribute<T>(object value) where T : Attribute =>
        value is System.Enum ? value.GetType().GetField(value.ToString()!)?.GetCustomAttribute<T>() : null;

    public static string GetAttributeDescription(this System.Enum value) => Text(value, GetEnumAttribute<EnumDescriptionAttribute>(value)?.Description);

    static string Text(System.Enum value, string? text) =>
        text == null ? value.ToString() : Localize.I.HasKey(text) ? Localize.I.Get(text) : text;
}
