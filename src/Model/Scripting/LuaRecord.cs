/*
 * Turns Lua values into .NET objects of a requested type by reflection. Convert is the entry point
 * and decides by type; for tables it hands over to Items, Record or Map, which call Convert again
 * for each element, so nested data is copied to any depth. The result is a copy that later script
 * changes don't reach.
 */
using System.Collections;
using System.Reflection;
using Quorvin.Lua;

namespace Quorvin.Scripting;

/// Copies script values to plain records, for fields with the same names.
static class LuaRecord
{
    public static object? Convert(LuaValue value, Type type)
    {
        // Nil becomes zero here, but null for an int?, which only matches further down. The cast
        // drops fractions (2.7 gives 2), and checked throws on numbers out of range.
        if (type == typeof(int)) return value.IsNil ? 0 : checked((int)value.Number);
        if (type == typeof(ulong)) return value.IsNil ? 0UL : checked((ulong)value.Number);
        if (type == typeof(double)) return value.IsNil ? 0d : value.Number;
        if (type == typeof(float)) return value.IsNil ? 0f : (float)value.Number;
        if (type == typeof(bool)) return !value.IsNil && value.Boolean;
        if (value.IsNil) return null;
        if (type == typeof(string)) return value.ToString();
        if (Nullable.GetUnderlyingType(type) is { } inner) return Convert(value, inner);
        var table = value.Table ?? throw new InvalidCastException($"The match scripts gave {value} for a {type.Name}");
        if (type.IsArray) return Items(table, type.GetElementType()!);
        if (!typeof(IEnumerable).IsAssignableFrom(type)) return Record(table, type);
        // Types other than Dictionary need a constructor that accepts an array, as List has.
        return type.GetGenericTypeDefinition() == typeof(Dictionary<,>) ? Map(table, type)
            : Activator.CreateInstance(type, Items(table, type.GetGenericArguments()[0]));
    }

    static object Record(LuaTable table, Type type)
    {
        object record = Activator.CreateInstance(type)!;
        // A name that is nil in the table leaves the field with its initial value.
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (table[field.Name] is { IsNil: false } value) field.SetValue(record, Convert(value, field.FieldType));
        return record;
    }

    static Array Items(LuaTable table, Type type)
    {
        var items = Array.CreateInstance(type, table.Length);
        // Lua counts from 1, so table[1] goes to items[0].
        for (int n = 0; n < items.Length; n++) items.SetValue(Convert(table[n + 1], type), n);
        return items;
    }

    static IDictionary Map(LuaTable table, Type type)
    {
        var (key, item) = (type.GetGenericArguments()[0], type.GetGenericArguments()[1]);
        var map = (IDictionary)Activator.CreateInstance(type)!;
        // Add throws on duplicates, for example when keys 1.2 and 1.7 both become the int 1.
        foreach (var (name, value) in table) map.Add(Convert(name, key)!, Convert(value, item));
        return map;
    }
}
