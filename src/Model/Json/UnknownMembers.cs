/*
 * Adds an extension data member to each object type under GameJson.Keeping, so that unknown keys
 * survive reading and writing.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Quorvin;

/// Keeps members that this version doesn't know together with the object.
static class UnknownMembers
{
    /// <summary>
    /// Keyed by object identity; an entry doesn't keep its record alive and goes with it.
    /// </summary>
    static readonly ConditionalWeakTable<object, Dictionary<string, JsonElement>> All = [];

    public static void Keep(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        var rest = type.CreateJsonPropertyInfo(typeof(Dictionary<string, JsonElement>), nameof(UnknownMembers));
        rest.IsExtensionData = true;
        // Null tells the serializer that there is no dictionary yet; it then creates one and
        // passes it to Set, where Add accepts each record once.
        rest.Get = record => All.TryGetValue(record, out var members) ? members : null;
        rest.Set = (record, members) => All.Add(record, (Dictionary<string, JsonElement>)members!);
        type.Properties.Add(rest);
    }
}
