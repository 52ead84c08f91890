/*
 * Puts the table `string` into a machine's globals, where field reads on a text, as in text:sub(1,
 * 3), find their functions too.
 */
namespace Quorvin.Lua.Library;

static class StringLibrary
{
    public static void Open(LuaMachine machine)
    {
        var texts = new LuaTable();
        machine.Globals["string"] = texts;
        texts["len"] = new LuaFunction(machine, value => value.Words.Length);
        texts["sub"] = new LuaFunction(machine, values => [Part(values[0].Words, (int)values[1].Number, values.Length > 2 ? (int)values[2].Number : -1)]);
        texts["find"] = new LuaFunction(machine, values => values is [_, _, _, { IsTrue: true }]
            ? Find(values[0].Words, values[1].Words, (int)values[2].Number)
            : throw new NotSupportedException("There are no patterns: find(text, part, from, true)"));
    }

    // Both count from 1, or backwards from -1.
    static string Part(string text, int from, int to)
    {
        // For ("hello", -3, -1) `from` becomes 5 - 3 + 1 = 3 and `to` 5, which gives "llo".
        from = Math.Max(from < 0 ? text.Length + from + 1 : from, 1);
        to = Math.Min(to < 0 ? text.Length + to + 1 : to, text.Length);
        return from <= to ? text[(from - 1)..to] : "";
    }

    static LuaValue[] Find(string text, string part, int from)
    {
        // The clamp keeps the start within what `IndexOf` accepts. Searching "hello" for "l" from
        // -2 starts at index 3 and gives 4, 4: the first and last place, from 1.
        int found = text.IndexOf(part, Math.Clamp(from < 0 ? text.Length + from : from - 1, 0, text.Length), StringComparison.Ordinal);
        return found < 0 ? [default] : [found + 1, found + part.Length];
    }
}
