/*
 * Puts the table `table` into a machine's globals. Its functions take the raw arguments, and
 * `List` checks that the first is a table. `unpack` and `concat` share `Items`, which yields a
 * range one by one, so that their limits can stop a huge range early.
 */
using System.Text;

namespace Quorvin.Lua.Library;

static class TableLibrary
{
    public static void Open(LuaMachine machine)
    {
        var tables = new LuaTable();
        machine.Globals["table"] = tables;
        tables["insert"] = new LuaFunction(machine, Insert);
        tables["remove"] = new LuaFunction(machine, values => [List(values).RemoveAt(values.Length > 1 ? (int)values[1].Number : List(values).Length)]);
        tables["concat"] = new LuaFunction(machine, Join);
        // Takes one more than allowed, so that `LuaMachine.Return` reports too many values instead
        // of the rest being lost silently.
        tables["unpack"] = new LuaFunction(machine, values => [.. Items(values, 1).Take(LuaMachine.MostResults + 1)]);
        tables["sort"] = new LuaFunction(machine, values => Sort(machine, values));
    }

    static LuaTable List(LuaValue[] values) => values is [{ Table: { } list }, ..] ? list : throw new InvalidOperationException("A table was expected");

    static LuaValue[] Insert(LuaValue[] values)
    {
        if (values.Length == 2) List(values)[List(values).Length + 1] = values[1];
        else List(values).Insert((int)values[1].Number, values[2]);
        return [];
    }

    // With the numbers of the first and last one after the other arguments, or without.
    static IEnumerable<LuaValue> Items(LuaValue[] values, int place)
    {
        var list = List(values);
        int from = values.Length > place ? (int)values[place].Number : 1, to = values.Length > place + 1 ? (int)values[place + 1].Number : list.Length;
        // A double can count past the largest int; an int would wrap round there and the loop
        // would never end.
        for (double n = from; n <= to; n++) yield return list[n];
    }

    static LuaValue[] Join(LuaValue[] values)
    {
        // Past this capacity the builder throws, so the script gets an error.
        var text = new StringBuilder(0, LuaMachine.LongestText);
        return [text.AppendJoin(values.Length > 1 ? values[1].Words : "", Items(values, 2).Select(item => item.Words)).ToString()];
    }

    // By insertion: equal ones keep their order on every machine, and a comparison that contradicts itself does no harm.
    static LuaValue[] Sort(LuaMachine machine, LuaValue[] values)
    {
        var items = List(values).Items;
        for (int n = 1; n < items.Length; n++)
        {
            var item = items[n];
            int place = n;
            // With {3, 1, 2}, 1 moves before 3, then 2 moves before 3 and stops at 1.
            for (; place > 0 && IsBefore(item, items[place - 1]); place--) items[place] = items[place - 1];
            items[place] = item;
        }
        return [];

        // Each comparison takes a step of the budget, since their number grows with the square of
        // the length: 1000 items in reverse need 499,500.
        bool IsBefore(LuaValue a, LuaValue b) => !machine.Budget.Step() ? throw new LuaException("This list is too long to be sorted")
            : values.Length > 1 && values[1].Function is { } before ? before.Invoke(a, b).IsTrue
            : a.Text is { } one && b.Text is { } other ? string.CompareOrdinal(one, other) < 0 : a.Number < b.Number;
    }
}
