/*
 * Gives a machine the global functions that scripts call without a table in front. Plain lambdas
 * and method groups go through `Guard`, which turns an exception into a script error at the place
 * of the call, and get their results counted. Those cast to `Code1` or `Code2` go without that
 * wrapper, so they must set `Machine.Results` themselves, directly or through `Return`. `ipairs`
 * and `pairs` don't loop: they hand out `NextItem` or `NextEntry` with its state, and the loop
 * calls that until it gives nil.
 */
using System.Globalization;
using Quorvin.Lua.Compiling;

namespace Quorvin.Lua.Library;

static class BasicLibrary
{
    public static void Open(LuaMachine machine)
    {
        var globals = machine.Globals;
        globals["type"] = new LuaFunction(machine, value => value.TypeName);
        globals["tostring"] = new LuaFunction(machine, value => value.ToString());
        globals["tonumber"] = new LuaFunction(machine, ToNumber);
        globals["error"] = new LuaFunction(machine, (LuaValue message) => throw new InvalidOperationException(message.ToString()));
        globals["assert"] = new LuaFunction(machine, values => First(values).IsTrue ? values
            : throw new InvalidOperationException(values.Length > 1 ? values[1].ToString() : "An assertion failed"));
        globals["select"] = new LuaFunction(machine, Select);
        globals["pcall"] = new LuaFunction(machine, ProtectedCall);
        globals["getmetatable"] = new LuaFunction(machine, value => value.Table?.Metatable);
        globals["setmetatable"] = new LuaFunction(machine, (Code2)SetMetatable);
        globals["next"] = new LuaFunction(machine, (Code2)Next);

        // What a loop calls in each round.
        LuaFunction item = new(machine, (Code2)NextItem), entry = new(machine, (Code2)NextEntry);
        globals["ipairs"] = new LuaFunction(machine, (Code1)((self, list) => self.Machine.Return([item, TableOf(self, list), 0])));
        // The enumerator itself is the loop's state, so a round is one step, while `next` searches
        // for its key from the start again.
        globals["pairs"] = new LuaFunction(machine, (Code1)((self, table) => self.Machine.Return(entry, new(TableOf(self, table).GetEnumerator()))));
    }

    static LuaValue First(LuaValue[] values) => values.Length > 0 ? values[0] : default;

    static LuaTable TableOf(LuaFunction self, LuaValue value) => value.Table ?? throw self.Machine.Error($"A table was expected, not {value.TypeName}");

    /// <summary>
    /// A text that parses to infinity, such as "1e999", gives nil like one that doesn't parse.
    /// </summary>
    static LuaValue ToNumber(LuaValue value) => value.IsNumber ? value
        : double.TryParse(value.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number) && double.IsFinite(number) ? number : LuaValue.Nil;

    static LuaValue[] Select(LuaValue[] values)
    {
        if (First(values).Text == "#") return [values.Length - 1];
        // The position is values[0], so the others count from 1. For (-1, a, b) `from` becomes -1
        // + 3 = 2, which gives [b]. A position past the end is cut to the length and gives
        // nothing.
        int from = (int)First(values).Number;
        if (from < 0) from += values.Length;
        return from > 0 ? values[Math.Min(from, values.Length)..] : throw new InvalidOperationException("The first is number 1");
    }

    static LuaValue[] ProtectedCall(LuaValue[] values)
    {
        try
        {
            var function = First(values).Function ?? throw new LuaException($"{First(values).TypeName} can't be called");
            var result = function.Invoke(values[1..]);
            // `Join` reads the further results that `Invoke` left in the machine, so no other call
            // may come between them.
            return function.Machine.Join([true], result);
        }
        catch (Exception e)
        {
            return [false, e.Message];
        }
    }

    static LuaValue SetMetatable(LuaFunction self, LuaValue table, LuaValue metatable)
    {
        if (table.Kind is not LuaTable of || metatable.Table == null && !metatable.IsNil) throw self.Machine.Error("Two tables were expected");
        of.Metatable = metatable.Table;
        // Without this the caller would go by the count of an earlier call.
        self.Machine.Results = 1;
        return table;
    }

    static LuaValue NextItem(LuaFunction self, LuaValue list, LuaValue item)
    {
        double next = item.Amount + 1;
        var value = TableOf(self, list)[next];
        return value.IsNil ? self.Machine.Return(LuaValue.Nil) : self.Machine.Return(next, value);
    }

    static LuaValue NextEntry(LuaFunction self, LuaValue entries, LuaValue key)
    {
        var walk = entries.Kind as IEnumerator<KeyValuePair<LuaValue, LuaValue>> ?? throw self.Machine.Error("Only a loop can use this");
        try
        {
            return walk.MoveNext() ? self.Machine.Return(walk.Current.Key, walk.Current.Value) : self.Machine.Return(LuaValue.Nil);
        }
        catch (InvalidOperationException)
        {
            // A new key in the table's `others` makes the dictionary's enumerator throw at its
            // next step.
            throw self.Machine.Error("A table can't get new keys while a loop goes over it");
        }
    }

    static LuaValue Next(LuaFunction self, LuaValue table, LuaValue key)
    {
        var (next, value) = TableOf(self, table).Next(key);
        return next.IsNil ? self.Machine.Return(LuaValue.Nil) : self.Machine.Return(next, value);
    }
}
