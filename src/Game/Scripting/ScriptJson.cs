/*
 * Translates between JSON text and Lua values for scripts, which reach it through the two
 * functions of Module. Decode parses the text and ToLua walks down its elements; Encode lets
 * ToJson build a tree of nodes, with List and Record for tables, and then writes it out.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Quorvin.Lua;

namespace Quorvin.Scripting;

/// The module "json" of all scripts: decode(text) and encode(value).
static class ScriptJson
{
    public static LuaTable Module(LuaMachine machine) => new()
    {
        ["decode"] = new LuaFunction(machine, text => Decode(text.ToString())),
        ["encode"] = new LuaFunction(machine, value => Encode(value)),
    };

    public static LuaValue Decode(string text)
    {
        // Elements can't be read once the document is disposed, so ToLua has to run within this
        // method. Malformed text throws a JsonException.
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
                var table = new LuaTable();
                // When a name occurs twice in an object, the later value replaces the earlier one.
                foreach (var member in element.EnumerateObject()) table[member.Name] = ToLua(member.Value);
                return table;
            case JsonValueKind.Array:
                return new LuaTable(element.EnumerateArray().Select(ToLua));
            case JsonValueKind.String: return element.GetString()!;
            case JsonValueKind.Number: return element.GetDouble();
            case JsonValueKind.True or JsonValueKind.False: return element.GetBoolean();
            // JSON null ends up as nil.
            default: return LuaValue.Nil;
        }
    }

    /// <summary>
    /// A null result stands for JSON null; Encode writes the word itself when the whole value is
    /// nil.
    /// </summary>
    static JsonNode? ToJson(LuaValue value)
    {
        // The list part decides: { 1, 2, x = 3 } gives [1,2] without x, while { x = 3 } gives an
        // object.
        if (value.Table is { } table) return table.Length > 0 || !table.Any() ? List(table) : Record(table);
        if (value.IsNil) return null;
        if (value.Text is { } text) return text;
        if (value.Function != null) throw new NotSupportedException("JSON has no functions");
        if (!value.IsNumber) return value.Boolean;
        return value.Number == Math.Floor(value.Number) ? (long)value.Number : value.Number;
    }

    static JsonArray List(LuaTable table)
    {
        var list = new JsonArray();
        for (int n = 1; n <= table.Length; n++) list.Add(ToJson(table[n]));
        return list;
    }

    static JsonObject Record(LuaTable table)
    {
        var record = new JsonObject();
        // JSON names are text, so the key 0 is written as "0". Keys with the same text share one
        // entry, and the last one stays.
        foreach (var (key, value) in table) record[key.ToString()] = ToJson(value);
        return record;
    }
}
