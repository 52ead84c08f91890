using System.Runtime.CompilerServices;
using System.Text;

namespace Quorvin.Engine;

/// A table as text. The first line names the columns; quoted fields may hold commas, line breaks and doubled quotes.
public sealed class Csv
{
    public string[] Columns { get; private init; } = [];
    public List<Row> Rows { get; } = [];

    public readonly record struct Row(int Line, string[] Fields);

    public static Csv Read(Stream stream)
    {
        // Without the size, the text would be copied several times.
        var bytes = new byte[stream.Length - stream.Position];
        stream.ReadExactly(bytes);
        var text = bytes.AsSpan();
        return Parse(Encoding.UTF8.GetString(text.StartsWith(Encoding.UTF8.Preamble) ? text[Encoding.UTF8.Preamble.Length..] : text));
    }

    // Most tables are read in the first seconds, before the runtime would optimize this method by itself.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Csv Parse(string text)
    {
        Csv? table = null;
        int at = 0, line = 1;
        while (at < text.Length)
        {
            int first = line;
            var fields = new List<string>(table?.Columns.Length ?? 8);
            do fields.Add(Field(text, ref at, ref line));
            while (at < text.Length && text[at++] == ',');
            line++;
            if (fields is [""]) continue;
            if (table == null) table = new() { Columns = [.. fields] };
            else table.Rows.Add(new(first, [.. fields]));
        }
        return table ?? new();
    }

    // Stops at the comma or line break behind the field.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static string Field(string text, ref int at, ref int line)
    {
        if (at == text.Length || text[at] != '"')
        {
            int length = text.AsSpan(at).IndexOfAny(",\n");
            int end = length < 0 ? text.Length : at + length;
            string plain = text[at..end].TrimEnd('\r');
            at = end;
            return plain;
        }
        var quoted = new StringBuilder();
        for (at++; at < text.Length; at++)
        {
            if (text[at] == '"' && (++at == text.Length || text[at] != '"')) break;
            if (text[at] == '\n') line++;
            quoted.Append(text[at]);
        }
        if (at < text.Length && text[at] == '\r') at++;
        return quoted.ToString();
    }
}
