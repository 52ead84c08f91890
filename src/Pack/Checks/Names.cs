using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// Checks names that files contain in their text.
sealed class Names(SourceFiles sources, string kind, IReadOnlySet<string> known)
{
    /// <param name="use">Its first group is the name.</param>
    public void Check(IEnumerable<string> paths, Regex use, Faults faults)
    {
        foreach (string path in paths)
        {
            string text = sources.Text(path);
            foreach (System.Text.RegularExpressions.Match match in use.Matches(text))
                if (match.Groups[1] is var name && !known.Contains(name.Value))
                    faults.Add(path, SourceFiles.LineAt(text, name.Index), $"there is no {kind} '{name.Value}'");
        }
    }
}
