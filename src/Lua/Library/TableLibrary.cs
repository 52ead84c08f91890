namespace Quorvin.Lua.Library;

static class TableLibrary
{
    public static void Open(LuaMachine machine)
    {
        var tables = new LuaTable();
        machine.Globals["table"] = tables;
        tables["insert"] = new LuaFunction(machine, Insert);
        tables["remove"] = new LuaFunction(machine, values => [List(values).RemoveAt(values.Length > 1 ? (int)values[1].Number : List(values).Length)]);
        tables["concat"] = new LuaFunction(machine, values => [string.Join(values.Length > 1 ? values[1].ToString() : "", List(values).Items.ToArray())]);
        tables["unpack"] = new LuaFunction(machine, values => List(values).Items.ToArray());
        tables["sort"] = new LuaFunction(machine, Sort);
    }

    static LuaTable List(LuaValue[] values) => values is [{ Table: { } list }, ..] ? list : throw new InvalidOperationException("A table was expected");

    static LuaValue[] Insert(LuaValue[] values)
    {
        if (values.Length == 2) List(values).Add(values[1]);
        else List(values).Insert((int)values[1].Number, values[2]);
        return [];
    }

    // By insertion: equal ones keep their order on every machine, and a comparison that contradicts itself does no harm.
    static LuaValue[] Sort(LuaValue[] values)
    {
        var items = List(values).Items;
        for (int n = 1; n < items.Length; n++)
        {
            var item = items[n];
            int place = n;
            for (; place > 0 && IsBefore(item, items[place - 1]); place--) items[place] = items[place - 1];
            items[place] = item;
        }
        return [];

        bool IsBefore(LuaValue a, LuaValue b) => values.Length > 1 && values[1].Function is { } before ? before.Invoke(a, b).IsTrue
            : a.Text is { } one && b.Text is { } other ? string.CompareOrdinal(one, other) < 0 : a.Number < b.Number;
    }
}
