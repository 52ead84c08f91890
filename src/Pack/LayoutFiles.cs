/*
 * Builds jobs for layouts that are repeated when a file or a component changes. Job follows the
 * includes of a layout, finds the components named in those files and puts the hashes of their
 * fields into the job's Variant. The hashes come from reflection over two assemblies and go
 * through the ledger. What a file contains is remembered in this instance, while the lock around
 * the work is shared by all instances.
 */
using System.Collections.Frozen;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// The layouts and everything that affects them: the file, the layouts that it includes, and the fields of their components.
sealed partial class LayoutFiles(SourceFiles sources, Ledger ledger)
{
    public const string Folder = "layouts";

    // The engine reads layouts on one thread.
    static readonly Lock Gate = new();

    /// <summary>
    /// Filled without a lock while jobs are being built, so Job should be called from one thread at
    /// a time.
    /// </summary>
    readonly Dictionary<string, Contents> known = [];
    FrozenDictionary<string, string>? fields;

    public IEnumerable<string> All => sources.Below(Folder, ".xml");

    /// <summary>
    /// Turns layouts/a/b.xml into a/b.
    /// </summary>
    public static string NameOf(string file) => file[(Folder.Length + 1)..^".xml".Length];

    /// A job that uses one layout. It is repeated if the fields of one of its components have changed.
    public Job Job(string name, string file, Action<Faults> work)
    {
        // The same set gives the job its sources and its components, so a change in an included
        // layout counts as well.
        var files = Included(file, []);
        return new(name, files, faults => { lock (Gate) work(faults); })
        {
            Variant = string.Join(' ', files.SelectMany(part => Read(part).Components).Distinct().Select(component => Fields[component])),
        };
    }

    /// <summary>
    /// The set is both the result and the record of visited files, which ends the recursion if
    /// layouts include each other. A file that doesn't exist is left out without a fault.
    /// </summary>
    HashSet<string> Included(string file, HashSet<string> found)
    {
        if (!sources.Has(file) || !found.Add(file)) return found;
        foreach (var other in Read(file).Includes) Included(other, found);
        return found;
    }

    /// <summary>
    /// Each capitalized word is a candidate, and Fields keeps those that are components.
    /// </summary>
    Contents Read(string file)
    {
        if (known.TryGetValue(file, out var contents)) return contents;
        string text = sources.Text(file);
        return known[file] = new(
            [.. Use().Matches(text).Select(match => Layouts.FileOf(match.Groups[1].Value))],
            [.. Name().Matches(text).Select(match => match.Value).Distinct().Where(Fields.ContainsKey)]);
    }

    /// The components and a hash of their fields.
    FrozenDictionary<string, string> Fields => fields ??= ledger.Recall("components",
        string.Join('/', Programs.Select(program => program.ManifestModule.ModuleVersionId)), LookAtFields)
        .Split(' ').Select(entry => entry.Split(':')).ToFrozenDictionary(entry => entry[0], entry => entry[1]);

    /// <summary>
    /// A component is only known if its assembly is listed here.
    /// </summary>
    static Assembly[] Programs => [typeof(Component).Assembly, typeof(Manager.ResourceManager).Assembly];

    /// <summary>
    /// Types with the same simple name, such as a generic one and its plain namesake, share one
    /// entry and one hash. Spaces and colons separate the entries, which Fields splits again.
    /// </summary>
    static string LookAtFields() => string.Join(' ', Programs.SelectMany(program => program.GetTypes()).Where(typeof(Component).IsAssignableFrom)
        .GroupBy(type => type.Name.Split('`')[0])
        .Select(types => $"{types.Key}:{SourceFiles.Digest(string.Join(' ', types.SelectMany(FieldsOf)))}"));

    /// <summary>
    /// The fields of the base types come first, so a change there alters the hash of derived
    /// components too. DeclaredOnly keeps inherited members from being listed twice.
    /// </summary>
    static IEnumerable<string> FieldsOf(Type type) =>
    [
        .. type.BaseType is { } parent ? FieldsOf(parent) : [],
        .. type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(member => member.IsDefined(typeof(LayoutAttribute), inherit: false))
            .Select(member => $"{member.Name}:{(member as FieldInfo)?.FieldType ?? (member as PropertyInfo)?.PropertyType}"),
        type.FullName!,
    ];

    [GeneratedRegex("""\suse="([^"]+)""")]
    private static partial Regex Use();

    /// <summary>
    /// May also match within a word, such as Button in myButton. Such a match at worst adds a
    /// component to the Variant and so repeats a job needlessly.
    /// </summary>
    [GeneratedRegex("[A-Z][A-Za-z0-9]+")]
    private static partial Regex Name();

    sealed record Contents(string[] Includes, string[] Components);
}
