using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lua;

namespace Quorvin.Scripting;

/// The module "json" of all scripts: decode(text) and encode(value).
static class ScriptJson
{
    public static LuaTable Module => new()
    {
        ["decode"] = new LuaFunction("decode", (context, _) => new(context.Return(Decode(context.GetArgument<string>(0))))),
        ["encode"] = new LuaFunction("encode", (context, _) => new(context.Return(Encode(context.GetArgument(0))))),
    };

    public static LuaValue Decode(string text)
    {
        using var document = JsonDocument.Parse(text);
        return ToLua(document.RootElement);
    }

    /// A table with a first element is a list, and so is an empty one.
    public static string Encode(LuaValue value) => ToJson(value)?.ToJsonString(GameJson.Options) ?? "null";

    static LuaValue ToLua(JsonElement element)
    {
        switch (element.ValueKind)
        {
            case JsonValueKind.Object:
                var table = new LuaTable(0, element.GetPropertyCount());
                foreach (var member in element.EnumerateObject()) table[member.Name] = ToLua(member.Value);
                return table;
            case JsonValueKind.Array:
                var list = new LuaTable(element.GetArrayLength(), 0);
                int n = 0;
                foreach (var item in element.EnumerateArray()) list[++n] = ToLua(item);
                return list;
            case JsonValueKind.String: return element.GetString()!;
            case JsonValueKind.Number: return element.GetDouble();
            case JsonValueKind.True or JsonValueKind.False: return element.GetBoolean();
            default: return LuaValue.Nil;
        }
    }

    static JsonNode? ToJson(LuaValue value)
    {
        if (value.TryRead(out LuaTable table)) return table.ArrayLength > 0 || table.HashMapCount == 0 ? List(table) : Record(table);
        return value.Type switch
        {
            LuaValueType.Nil => null,
            LuaValueType.Boolean => value.Read<bool>(),
            LuaValueType.String => value.Read<string>(),
            LuaValueType.Number when value.Read<double>() is var number => number == Math.Floor(number) ? (long)number : number,
            _ => throw new NotSupportedException($"JSON has no {value.TypeToString()}"),
        };
    }

    static JsonArray List(LuaTable table)
    {
        var list = new JsonArray();
        for (int n = 1; table[n].Type != LuaValueType.Nil; n++) list.Add(ToJson(table[n]));
        return list;
    }

    static JsonObject Record(LuaTable table)
    {
        var record = new JsonObject();
        foreach (var (key, value) in table) record[key.Type == LuaValueType.Number ? key.Read<double>().ToString(CultureInfo.InvariantCulture) : key.Read<string>()] = ToJson(value);
        return record;
    }
}
