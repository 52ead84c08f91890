/*
 * Turns JSON text into script values and back. `Decode` runs one reader over the UTF-8 bytes;
 * `Read`, `ReadRecord` and `ReadList` call each other with it by reference, and each leaves it on
 * the last token of its value. `Encode` goes the other way, with the two `Write` methods calling
 * each other on one writer. What they throw reaches the script as an error, through the
 * `LuaFunction` that wraps them.
 */
using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Quorvin.Lua.Library;

/// The module "json": decode(text) and encode(value).
static class JsonLibrary
{
    /// <summary>
    /// The depth limit ends the recursion for a table that contains itself: the writer throws at
    /// the 65th level.
    /// </summary>
    static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, MaxDepth = 64 };

    public static LuaTable Module(LuaMachine machine) => new()
    {
        ["decode"] = new LuaFunction(machine, (LuaValue text) => Decode(text.Words)),
        ["encode"] = new LuaFunction(machine, (LuaValue value) => Encode(value)),
    };

    static LuaValue Decode(string text)
    {
        byte[] bytes = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetByteCount(text));
        try
        {
            // A rented array may be longer than asked for, so the reader gets just the bytes that
            // were written.
            var reader = new Utf8JsonReader(bytes.AsSpan(0, Encoding.UTF8.GetBytes(text, bytes)));
            reader.Read();
            var value = Read(ref reader);
            return reader.Read() ? throw new JsonException("Something follows the value") : value;
        }
        finally { ArrayPool<byte>.Shared.Return(bytes); }
    }

    static LuaValue Read(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.StartObject => ReadRecord(ref reader),
        JsonTokenType.StartArray => ReadList(ref reader),
        JsonTokenType.String => reader.GetString(),
        JsonTokenType.Number => reader.GetDouble(),
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        _ => LuaValue.Nil,
    };

    static LuaTable ReadRecord(ref Utf8JsonReader reader)
    {
        var table = new LuaTable();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            // One record is mostly like the last.
            var usual = table.HasOthers ? null : table.Shape.Usual;
            // When the name is the one that usually comes next, `Append` needs neither a string
            // nor a search. Once the table has others the name may already be among them, so
            // `SetField` or `SetEntry` has to look. Names are compared and fetched before the
            // reader moves on to the value.
            if (usual != null && !reader.ValueTextEquals(usual.LastName)) usual = null;
            string? name = usual == null ? reader.GetString() : null;
            reader.Read();
            var value = Read(ref reader);
            if (usual != null) table.Append(usual, value);
            else if (name is [>= '0' and <= '9', ..]) table.SetEntry(name, value); // a map by numbers
            else table.SetField(name!, value);
        }
        return table;
    }

    static LuaTable ReadList(ref Utf8JsonReader reader)
    {
        var list = new LuaTable();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(Read(ref reader));
        // A list's length must not count nils at its end: [1,null,2,null] gets length 3, and the
        // gap inside stays.
        list.DropNilsAtEnd();
        return list;
    }

    static string Encode(LuaValue value)
    {
        var text = new ArrayBufferWriter<byte>();
        // The writer has to be disposed before the buffer is read, since that flushes its last
        // bytes.
        using (var writer = new Utf8JsonWriter(text, Plain)) Write(writer, value);
        return Encoding.UTF8.GetString(text.WrittenSpan);
    }

    static void Write(Utf8JsonWriter writer, LuaValue value)
    {
        // Checked before each value, so a table that holds the same big table many times stops on
        // the way.
        if (writer.BytesPending + writer.BytesCommitted > LuaMachine.LongestText) throw new NotSupportedException("This text gets too long");
        if (value.Table is { } table) Write(writer, table);
        else if (value.IsNil) writer.WriteNullValue();
        else if (value.Text is { } text) writer.WriteStringValue(text);
        else if (value.Function != null) throw new NotSupportedException("JSON has no functions");
        else if (!value.IsNumber) writer.WriteBooleanValue(value.Boolean);
        else if (value.Number == (long)value.Number) writer.WriteNumberValue((long)value.Number);
        else writer.WriteNumberValue(value.Number);
    }

    // A table with a first element is a list, and so is an empty one.
    static void Write(Utf8JsonWriter writer, LuaTable table)
    {
        // Named fields beside a list are left out: {1, 2, x = 3} gives [1,2]. `Any` passes over
        // nils, so a table whose fields are all nil counts as empty.
        if (table.Length > 0 || !table.Any())
        {
            writer.WriteStartArray();
            foreach (var item in table.Items) Write(writer, item);
            writer.WriteEndArray();
            return;
        }
        writer.WriteStartObject();
        foreach (var (key, value) in table)
        {
            writer.WritePropertyName(key.ToString());
            Write(writer, value);
        }
        writer.WriteEndObject();
    }
}
