using System.Text.RegularExpressions;

namespace Quorvin.QKL;

/// A tag in brackets, such as <c>[button text='Go' link='gacha/12']</c>.
public sealed partial class QKLTag
{
    public QKLTag(string source)
    {
        Source = source;
        Attributes = [.. Attribute.Matches(source).Select(match => (match.Groups[1].Value, match.Groups[2].Value))];
    }

    public string Source { get; }

    /// The attributes in their original order.
    public IReadOnlyList<(string Name, string Value)> Attributes { get; }

    public bool Has(string word) => Source.Contains($"[{word}", StringComparison.Ordinal);
    public bool Contains(string text) => Source.Contains(text, StringComparison.Ordinal);

    /// Null when it is missing; of several, the last counts.
    public string? this[string name] => Attributes.LastOrDefault(attribute => attribute.Name == name).Value;

    /// The contents of a table's rows: "rowtext1", "rowtext2" and so on.
    public List<string[]> Rows(string name) =>
        [.. Attributes.Where(attribute => attribute.Name.TrimEnd(Digits) == name).Select(attribute => attribute.Value.Split(','))];

    static readonly char[] Digits = [.. "0123456789"];

    [GeneratedRegex("""
        (?x)(rowtextalign\d{1,3}|rowtext\d{1,3}|rowcolor\d{1,3}|rowwidth|rowheight|linecolor|tablealign|imageweb|imagelocal|text|align|link
            |voice|move|scale|posx|posy|hideid|secretid|id|type|target|rule|login)='(.*?)'
        """)]
    private static partial Regex Attribute { get; }
}
