/*
 * Cleans script lines for the parser and turns quoted values into text for display. ProgramData
 * and the resource list use it while reading; FormatText needs the variables of the current
 * ScriptVM, so its result depends on when it is called.
 */
using System.Text.RegularExpressions;

namespace Quorvin.Dirarorev;

/// The syntax for texts, paths and line ends.
public static partial class TextFormater
{
    /// Removes an optional ";" at the end.
    public static string FormatLine(string wholeLine) => End().Replace(wholeLine, "");

    public static string RemoveSpaceOnHeadTail(string wholeLine) => wholeLine.Trim(' ', '\t');

    /// <summary>
    /// Removes all quotes, not only the outer ones.
    /// </summary>
    public static string FormatPath(string pathValueOnly) => pathValueOnly.Replace("\"", "");

    /// <summary>
    /// Variables come first, so that tags in their values are replaced too.
    /// </summary>
    public static string FormatText(string textWithoutQuotation) => FixTextTags(ParseVariableFromText(textWithoutQuotation));

    /// The quoted text after a field of the line. Needed when commas have split the value.
    public static string ExtractFromQuotation(string wholeLine, string textValueOnly, string checkField) =>
        ParseQuotationText(wholeLine, checkField, out string result) ? result : textValueOnly;

    /// <summary>
    /// From a line with text="Hi, you" this gets the whole Hi, you, where splitting at commas
    /// leaves only a part. An empty or unclosed quotation gives false, and the caller keeps its own
    /// value.
    /// </summary>
    public static bool ParseQuotationText(string scriptLine, string checkField, out string result)
    {
        result = "";
        // Something has to stand before the field, as an empty first part is dropped.
        if (scriptLine.Split($"{checkField}=\"", StringSplitOptions.RemoveEmptyEntries) is not [_, var quotation, ..]) return false;
        int end = quotation.IndexOf('"');
        if (end <= 0) return false;
        result = quotation[..end];
        return true;
    }

    /// Replaces variable names in braces by their values.
    public static string ParseVariableFromText(string originalText)
    {
        if (!originalText.Contains('{')) return originalText;
        // The names are collected before anything is replaced, so a name that only a value brings
        // in isn't looked up.
        foreach (string name in Variable().Matches(originalText).Select(match => match.Groups[1].Value).Distinct().ToArray())
            originalText = originalText.Replace($"{{{name}}}", ValueOf(name));
        return originalText;
    }

    static string ValueOf(string name)
    {
        if (ScriptVM.GetInstance().GetEnvironment().GetVarClass(name) is { } variable) return variable.ValueText;
        CoreDebug.LogError($"[TextFormater] variable{{{name}}} is not declared yet!!");
        // Stays visible in the text, and the story goes on.
        return "{N/A}";
    }

    public static string FixTextTags(string originalText) => originalText.Replace("<br>", "\n").Replace("<quote>", "\"");

    [GeneratedRegex(@";[; ]*$")]
    private static partial Regex End();

    [GeneratedRegex(@"\{([^{}]+)\}")]
    private static partial Regex Variable();
}
