/*
 * Turns a script value into whatever .NET type the caller names. Convert picks the case by type,
 * and Record, Items and Map call it again for each inner value, so nested tables become nested
 * objects. The owner passed along supplies the interpreter state through which inner tables are
 * read.
 */
using System.Collections;
using System.Reflection;
using Lua;

namespace Quorvin.Scripting;

/// Copies script values into plain records, field by field under the same names.
static class LuaRecord
{
    public static object? Convert(LuaObject owner, LuaValue value, Type type)
    {
        bool none = value.Type == LuaValueType.Nil;
        // Script numbers are read as double first. The cast drops the fraction, so 2.9 gives 2,
        // and checked throws an OverflowException for 3e9 here or for -1 as ulong.
        if (type == typeof(int)) return none ? 0 : checked((int)value.Read<double>());
        if (type == typeof(ulong)) return none ? 0UL : checked((ulong)value.Read<double>());
        if (type == typeof(double)) return none ? 0d : value.Read<double>();
        if (type == typeof(float)) return none ? 0f : (float)value.Read<double>();
        if (type == typeof(bool)) return !none && value.Read<bool>();
        // Comes after the plain numbers and bool, so nil gives 0 for an int but null for an int?.
        if (none) return null;
        if (type == typeof(string)) return value.Type == LuaValueType.String ? value.Read<string>() : value.ToString();
        if (Nullable.GetUnderlyingType(type) is { } inner) return Convert(owner, value, inner);
        var table = owner.Object(value) ?? throw new InvalidCastException($"The match scripts gave {value} for a {type.Name}");
        if (type.IsArray) return Items(table, type.GetElementType()!);
        if (!typeof(IEnumerable).IsAssignableFrom(type)) return Record(table, type);
        // A generic collection other than Dictionary needs a constructor that takes an array of
        // its items, as List<T> has.
        return type.GetGenericTypeDefinition() == typeof(Dictionary<,>) ? Map(table, type) : Activator.CreateInstance(type, Items(table, type.GetGenericArguments()[0]));
    }

    static object Record(LuaObject table, Type type)
    {
        object record = Activator.CreateInstance(type)!;
        // A nil leaves the field with the value from its initializer. Properties aren't filled.
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (table[field.Name] is { Type: not LuaValueType.Nil } value) field.SetValue(record, Convert(table, value, field.FieldType));
        return record;
    }

    static Array Items(LuaObject table, Type type)
    {
        // Counts up to the first gap, so { 1, nil, 3 } gives one item.
        int count = 0;
        while (table.Table[count + 1].Type != LuaValueType.Nil) count++;
        var items = Array.CreateInstance(type, count);
        for (int n = 0; n < count; n++) items.SetValue(Convert(table, table.Table[n + 1], type), n);
        return items;
    }

    static IDictionary Map(LuaObject table, Type type)
    {
        var (key, item) = (type.GetGenericArguments()[0], type.GetGenericArguments()[1]);
        var map = (IDictionary)Activator.CreateInstance(type)!;
        // Add throws when two keys convert to the same one, such as 1 and 1.5 for int keys.
        foreach (var (name, value) in table.Table) map.Add(Convert(table, name, key)!, Convert(table, value, item));
        return map;
    }
}
