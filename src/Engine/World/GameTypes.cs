/*
 * Reads names straight from the metadata tables of GameAssemblies.All, and only turns matches into
 * reflection objects. Named looks in an index of simple names that is built once, at the first
 * request. Marked goes through the attribute tables anew at each enumeration, and StartUpAttribute
 * keeps its result.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Quorvin.Engine;

/// Finds classes and methods of the game in the assemblies' metadata, which is much faster than loading every class.
static unsafe class GameTypes
{
    static readonly Lazy<Dictionary<string, List<(Assembly Home, string Name)>>> ByName = new(() =>
    {
        var all = new Dictionary<string, List<(Assembly, string)>>();
        foreach (var (assembly, tables) in Tables())
            foreach (var handle in tables.TypeDefinitions)
            {
                string name = tables.GetString(tables.GetTypeDefinition(handle).Name);
                if (!all.TryGetValue(name, out var homes)) all[name] = homes = [];
                // Classes in different namespaces can share a simple name, so each name has a
                // list.
                homes.Add((assembly, FullName(tables, handle)));
            }
        return all;
    });

    /// <summary>
    /// Builds the form that Assembly.GetType expects: B nested in A of namespace N gives "N.A+B".
    /// Metadata stores no namespace for a nested class, so it comes from the outermost one.
    /// </summary>
    static string FullName(MetadataReader tables, TypeDefinitionHandle handle)
    {
        var type = tables.GetTypeDefinition(handle);
        string name = tables.GetString(type.Name);
        if (!type.GetDeclaringType().IsNil) return $"{FullName(tables, type.GetDeclaringType())}+{name}";
        return type.Namespace.IsNil ? name : $"{tables.GetString(type.Namespace)}.{name}";
    }

    /// All classes with that name, in any namespace.
    public static IEnumerable<Type> Named(string name) =>
        ByName.Value.TryGetValue(name, out var found) ? found.Select(type => type.Home.GetType(type.Name)!) : [];

    /// All methods with an attribute of the engine.
    public static IEnumerable<MethodInfo> Marked<T>() where T : Attribute
    {
        foreach (var (assembly, tables) in Tables())
            foreach (var handle in tables.CustomAttributes)
            {
                var mark = tables.GetCustomAttribute(handle);
                // Only the simple name is compared, so an attribute of the same name in another
                // namespace matches too.
                if (mark.Parent.Kind == HandleKind.MethodDefinition && NameOf(tables, mark.Constructor) == typeof(T).Name)
                    yield return (MethodInfo)assembly.ManifestModule.ResolveMethod(MetadataTokens.GetToken(mark.Parent))!;
            }
    }

    /// <summary>
    /// The constructor is a definition if the attribute's class is in the same assembly, otherwise
    /// a reference. A generic attribute has another kind of parent and gives "", which matches
    /// nothing.
    /// </summary>
    static string NameOf(MetadataReader tables, EntityHandle constructor)
    {
        if (constructor.Kind == HandleKind.MethodDefinition)
            return tables.GetString(tables.GetTypeDefinition(tables.GetMethodDefinition((MethodDefinitionHandle)constructor).GetDeclaringType()).Name);
        var parent = tables.GetMemberReference((MemberReferenceHandle)constructor).Parent;
        return parent.Kind == HandleKind.TypeReference ? tables.GetString(tables.GetTypeReference((TypeReferenceHandle)parent).Name) : "";
    }

    static IEnumerable<(Assembly, MetadataReader)> Tables()
    {
        foreach (var assembly in GameAssemblies.All)
            if (Read(assembly) is { } tables) yield return (assembly, tables);
    }

    /// <summary>
    /// The reader works on the assembly's own memory without a copy.
    /// </summary>
    static MetadataReader? Read(Assembly assembly) =>
        assembly.TryGetRawMetadata(out byte* start, out int length) ? new(start, length) : null;
}
