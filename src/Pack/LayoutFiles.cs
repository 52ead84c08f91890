using System.Reflection;
using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// The layouts, and what decides how each turns out: it, those that it includes, and the fields of the components.
sealed partial class LayoutFiles(SourceFiles sources, Ledger ledger)
{
    public const string Folder = "layouts";

    // The engine reads layouts on one thread.
    static readonly Lock Gate = new();

    readonly Dictionary<string, string[]> includes = [];
    string? fields;

    public IEnumerable<string> All => sources.Below(Folder, ".xml");

    public static string NameOf(string file) => file[(Folder.Length + 1)..^".xml".Length];

    /// A job that uses one layout.
    public Job Job(string name, string file, Action<Faults> work) => new(name, Included(file, []), faults => { lock (Gate) work(faults); })
    {
        Variant = fields ??= ledger.Recall("components", string.Join(' ', Programs.Select(program => program.ManifestModule.ModuleVersionId)), Fields),
    };

    HashSet<string> Included(string file, HashSet<string> found)
    {
        if (!found.Add(file) || !sources.Has(file)) return found;
        if (!includes.TryGetValue(file, out var direct))
            includes[file] = direct = [.. Use().Matches(sources.Text(file)).Select(match => Layouts.FileOf(match.Groups[1].Value))];
        foreach (var other in direct) Included(other, found);
        return found;
    }

    static Assembly[] Programs => [typeof(Component).Assembly, typeof(Manager.ResourceManager).Assembly];

    static string Fields() => string.Join(' ', Programs.SelectMany(program => program.GetTypes()).Where(typeof(Component).IsAssignableFrom)
        .SelectMany(type => type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(member => member.IsDefined(typeof(LayoutAttribute), inherit: false))
            .Select(member => $"{type.Name}.{member.Name}:{(member as FieldInfo)?.FieldType ?? (member as PropertyInfo)?.PropertyType}").Prepend(type.Name)));

    [GeneratedRegex("""\suse="([^"]+)""")]
    private static partial Regex Use();
}
