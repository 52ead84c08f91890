/*
 * Builds a plausible value for a parameter of nearly any type by reflection. Of is the entry: it
 * tries fixed values by name, then simple types, girls, collections and table rows, then objects
 * reachable from the static fields of Player, and constructs a new object only as the last resort.
 * Fill and Make call Of again for elements, parameters and members with a greater depth, which
 * Make checks to end the recursion. The player needs at least one trainable girl, because
 * Girls.First() throws on an empty sequence.
 */
using System.Collections;
using System.Linq.Expressions;
using System.Reflection;
using Quorvin.GUI;
using Quorvin.Manager;
using Quorvin.Model;

namespace Quorvin.Workbench;

/// Finds an argument for any dialog in the tables and in the player's data.
static class Samples
{
    /// <summary>
    /// Several limits table rows and found objects in a list. Few is both the value of a plain
    /// number and the length of a generated list.
    /// </summary>
    const int Several = 8, Few = 3, Deepest = 6, MostLookedAt = 200_000;

    static readonly Dictionary<string, object> Named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["type"] = "Item::GachaTicket", ["giftableType"] = "Item::GachaTicket", ["link"] = "school-rank", ["storyId"] = 21,
        ["amount"] = 999, ["capacityLimit"] = 300, ["userId"] = "123456789", ["password"] = "Abcd2345",
    };

    static IEnumerable<Character> Girls => Player.Character.Trainable.OrderByDescending(girl => girl.level);

    /// <param name="name">The name of the parameter, which tells what a number or a text means.</param>
    public static object? Of(Type type, string name, int depth = 0)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        // The type must match exactly: an int "amount" becomes 999, but a long one falls through
        // to Few and becomes 3. Nullable types match too, as they are unwrapped before.
        if (Named.TryGetValue(name, out var known) && known.GetType() == type) return known;
        if (type == typeof(string)) return name.EndsWith("name", StringComparison.OrdinalIgnoreCase) ? "Shirahamazaki" : Localize.I.Get("LeagueSetRewardWords");
        if (type == typeof(bool)) return true;
        // Takes the second value, or the first if the enum has just one, where Min(1, 0) gives
        // index 0.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(Math.Min(1, Enum.GetValues(type).Length - 1));
        if (type == typeof(ulong)) return Girls.First().id;
        // An id of another type than int is not accepted here, and the number then becomes Few.
        if (type == typeof(int) && IdOf(name) is int id) return id;
        if (type.IsPrimitive) return Convert.ChangeType(Few, type);
        if (type.IsAssignableTo(typeof(Delegate))) return Nothing(type);
        // Base types and interfaces of Character also get a girl. Object is excluded because it
        // would accept her for every untyped parameter.
        if (type != typeof(object) && type.IsAssignableFrom(typeof(Character))) return Girls.First();
        if (ElementOf(type) is { } element) return Fill(type, element, name, depth);
        if (type.IsAssignableTo(typeof(Model.Master.IMasterRecordKey)) && RowsOf(type) is [var row, ..]) return row;
        return Held(type).FirstOrDefault() ?? Make(type, depth);
    }

    /// <summary>
    /// Compiles a delegate of exactly this type that ignores its arguments and returns the default
    /// of its return type, or nothing for void.
    /// </summary>
    static Delegate Nothing(Type type)
    {
        var call = type.GetMethod("Invoke")!;
        return Expression.Lambda(type, Expression.Default(call.ReturnType),
            call.GetParameters().Select(one => Expression.Parameter(one.ParameterType))).Compile();
    }

    /// <summary>
    /// List&lt;int&gt; gives int. A dictionary has two type arguments, so it gives null and is not
    /// treated as a list.
    /// </summary>
    static Type? ElementOf(Type type) => type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericArguments() is [var element] && type.IsAssignableTo(typeof(IEnumerable)) ? element : null;

    static object Fill(Type type, Type element, string name, int depth)
    {
        // The first source that fits wins: girls, table rows, objects of the player, then three
        // generated values. An int[] named "counts" becomes 3, 3, 3.
        var things = element.IsAssignableFrom(typeof(Character)) && element != typeof(object) ? Girls
            : element.IsAssignableTo(typeof(Model.Master.IMasterRecordKey)) ? RowsOf(element).Take(Several)
            : Held(element) is [_, ..] held ? held : Enumerable.Range(0, Few).Select(_ => Of(element, name, depth + 1));
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        foreach (object? thing in things) list.Add(thing);
        // The list itself serves for interfaces such as IReadOnlyList. Other collections are
        // constructed from it, so they need a constructor that accepts it.
        if (!type.IsArray) return type.IsInstanceOfType(list) ? list : Activator.CreateInstance(type, list)!;
        var array = Array.CreateInstance(element, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    static IEnumerable<PropertyInfo> Tables =>
        typeof(Manager.Master).GetProperties(BindingFlags.Public | BindingFlags.Static).Where(table => table.PropertyType.GetProperty("ObjectList") != null);

    static List<object> Rows(PropertyInfo table) =>
        [.. ((IEnumerable)table.PropertyType.GetProperty("ObjectList")!.GetValue(table.GetValue(null))!).Cast<object>()];

    /// <summary>
    /// The row type must be equal, not just assignable. Without such a table the result is empty,
    /// and callers go on to their next source.
    /// </summary>
    static List<object> RowsOf(Type row) =>
        Tables.FirstOrDefault(table => ElementOf(table.PropertyType.GetProperty("ObjectList")!.PropertyType) == row) is { } table ? Rows(table) : [];

    // "skillId" is a row of the skills, "profileId" one of the girls.
    static object? IdOf(string name)
    {
        // The capital matters: "paid" is no id, and neither is a bare "id".
        if (!name.EndsWith("Id", StringComparison.Ordinal)) return null;
        string wanted = name.EndsWith("profileId", StringComparison.OrdinalIgnoreCase) ? "CharacterProfile" : name[..^2];
        var row = Tables.FirstOrDefault(table => table.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase)) is { } found
            ? Rows(found).FirstOrDefault() : null;
        return row?.GetType().GetField("id")?.GetValue(row) ?? row?.GetType().GetProperty("id")?.GetValue(row);
    }

    // All objects of a type in the player's data, at any depth.
    static List<object> Held(Type type)
    {
        // Searches breadth first, so objects close to the player's static fields are found before
        // deeply nested ones.
        var found = new List<object>();
        if (!type.IsClass) return found;
        // Compares by reference, so that cycles end and equal but separate objects are both
        // visited.
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var next = new Queue<object?>(typeof(Player).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => field.GetValue(null)));
        while (next.TryDequeue(out var thing) && found.Count < Several && seen.Count < MostLookedAt)
        {
            // Strings are skipped before the check for IEnumerable, which would otherwise queue
            // each of their characters.
            if (thing is null or string || thing.GetType().IsPrimitive || !seen.Add(thing)) continue;
            // A match is not searched further. Fields are read class by class up the hierarchy,
            // because reflection doesn't return a base class's private fields from the derived
            // type.
            if (type.IsInstanceOfType(thing)) found.Add(thing);
            else if (thing is IEnumerable many)
                foreach (object? part in many) next.Enqueue(part);
            else if (thing.GetType().Namespace?.StartsWith("Quorvin.Model", StringComparison.Ordinal) == true)
                for (var kind = thing.GetType(); kind != null; kind = kind.BaseType)
                    foreach (var field in kind.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                        next.Enqueue(field.GetValue(thing));
        }
        return found;
    }

    static object? Make(Type type, int depth)
    {
        // Types that contain themselves would recurse forever without this limit.
        if (depth > Deepest || type.IsAbstract) return null;
        // The constructor with the most parameters fills the most data. A struct that declares
        // none gets its default value.
        var way = type.GetConstructors().MaxBy(way => way.GetParameters().Length);
        if (way == null) return type.IsValueType ? Activator.CreateInstance(type) : null;
        object made = way.Invoke([.. way.GetParameters().Select(part => Of(part.ParameterType, part.Name!, depth + 1))]);
        // Members are filled only after a parameterless constructor; otherwise the arguments have
        // already set up the object.
        if (way.GetParameters().Length > 0) return made;
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(field => !field.IsInitOnly))
            field.SetValue(made, Of(field.FieldType, field.Name, depth + 1));
        foreach (var property in type.GetProperties().Where(property => property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0))
            property.SetValue(made, Of(property.PropertyType, property.Name, depth + 1));
        return made;
    }
}
