using System.Reflection;
using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// Reads every layout as the game does. A layout is read again when it, one that it includes, or the fields of a
/// component have changed.
sealed partial class LayoutCheck(SourceFiles sources)
{
    readonly Dictionary<string, string[]> includes = [];

    public IEnumerable<Job> Jobs(Ledger ledger)
    {
        var files = sources.Below("layouts", ".xml").ToArray();
        if (files.Length == 0) yield break;
        string fields = ledger.Recall("components", Programs(), Fields);
        foreach (var file in files)
            yield return new($"layout {file}", Included(file, []), faults => Check(file, faults)) { Variant = fields };
    }

    static void Check(string file, Faults faults)
    {
        // The engine reads layouts on one thread.
        lock (ContentFiles.Sources) faults.Add(Layouts.Check(file["layouts/".Length..^".xml".Length]));
    }

    HashSet<string> Included(string file, HashSet<string> found)
    {
        if (!found.Add(file) || !sources.Has(file)) return found;
        if (!includes.TryGetValue(file, out var direct))
            includes[file] = direct = [.. Use().Matches(sources.Text(file)).Select(match => Layouts.FileOf(match.Groups[1].Value))];
        foreach (var other in direct) Included(other, found);
        return found;
    }

    static string Programs() => string.Join(' ', Assemblies().Select(a => a.ManifestModule.ModuleVersionId));

    static string Fields() => string.Join(' ', Assemblies().SelectMany(a => a.GetTypes()).Where(typeof(Component).IsAssignableFrom)
        .SelectMany(type => type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(member => member.IsDefined(typeof(LayoutAttribute), inherit: false))
            .Select(member => $"{type.Name}.{member.Name}:{(member as FieldInfo)?.FieldType ?? (member as PropertyInfo)?.PropertyType}").Prepend(type.Name)));

    static Assembly[] Assemblies() => [typeof(Component).Assembly, typeof(Model.Master.IMasterRecordKey).Assembly];

    [GeneratedRegex("""\suse="([^"]+)""")]
    private static partial Regex Use();
}
