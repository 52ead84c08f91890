using System.Collections;

namespace Quorvin.Lua;

/// A list, a record, a map, or all in one. Entries keep the order in which they came.
public sealed class LuaTable : IEnumerable<KeyValuePair<LuaValue, LuaValue>>
{
    internal const string Index = "__index";
    const int MostParents = 100; // they may go round in a circle

    // Fields whose names stand in the text of a script have a place, so that reading them needs no search. Keys that a
    // script works out go to the others: there would be no end of shapes.
    internal Shape Shape = Shape.Empty;
    internal LuaValue[] Fields;

    LuaValue[] items; // from 1 on
    int count;
    Dictionary<LuaValue, LuaValue>? others;

    LuaTable? index; // what tables with this metatable read in addition

    public LuaTable() : this(Shape.Empty, [], []) { }

    internal LuaTable(Shape shape, LuaValue[] fields, LuaValue[] items)
    {
        (Shape, Fields, this.items, count) = (shape, fields, items, items.Length);
        DropNilsAtEnd();
    }

    public LuaTable(IEnumerable<LuaValue> items) : this(Shape.Empty, [], [.. items]) { }

    public LuaTable? Metatable { get; internal set; }

    /// Where fields are looked up that this table lacks.
    internal LuaTable? Parent => Metatable?.index;

    internal bool HasOthers => others != null;

    /// Of the list in it.
    public int Length => count;

    public LuaValue this[LuaValue key]
    {
        get
        {
            var table = this;
            for (int n = 0; n < MostParents && table != null; n++, table = table.Parent)
                if (table.Own(key) is { IsNil: false } value) return value;
            return default;
        }
        set
        {
            if (key.Text is { } name) SetField(name, value);
            else SetEntry(key, value);
        }
    }

    /// Sets what stands under a key that a script has worked out.
    internal void SetEntry(LuaValue key, LuaValue value)
    {
        if (key.IsNumber && SetItem(key.Amount, value)) return;
        if (key.Kind is string name && (name == Index || Shape.Find(name) >= 0)) SetField(name, value);
        else SetOther(key, value);
    }

    internal LuaValue Own(LuaValue key)
    {
        if (key.IsNumber && TryItem(key.Amount, out var item)) return item;
        if (key.Kind is string name && Shape.Find(name) is >= 0 and var place) return Fields[place];
        return others != null && others.TryGetValue(key, out var found) ? found : default;
    }

    /// Sets a field whose name stands in the text of a script or in the host.
    internal void SetField(string name, LuaValue value)
    {
        if (name == Index) index = value.IsNil ? null : value.Table ?? throw new LuaException($"Only a table can be {Index}");
        if (Shape.Find(name) is >= 0 and var place) Fields[place] = value;
        else if (!value.IsNil && others?.ContainsKey(name) != true && Shape.With(name) is { } longer) Append(longer, value);
        else SetOther(name, value);
    }

    /// Adds the last field of a shape that is longer by one.
    internal void Append(Shape shape, LuaValue value)
    {
        int place = Shape.Names.Length;
        if (Fields.Length == place) Array.Resize(ref Fields, Math.Max(4, place * 2));
        (Shape, Fields[place]) = (shape, value);
    }

    internal bool TryItem(double key, out LuaValue value)
    {
        int item = (int)key - 1;
        bool isThere = (uint)item < (uint)count && item + 1 == key;
        value = isThere ? items[item] : default;
        return isThere;
    }

    public void Add(LuaValue item)
    {
        if (count == items.Length) Array.Resize(ref items, Math.Max(4, count * 2));
        items[count++] = item;
        while (others != null && others.Remove(count + 1.0, out var next) && !next.IsNil) Add(next);
    }

    internal void Insert(int place, LuaValue item)
    {
        if (place < 1 || place > count + 1) throw new LuaException($"A list of {count} has no place {place}");
        int moved = count + 1 - place; // what stood behind a gap stays when the list grows up to it
        Add(item);
        Array.Copy(items, place - 1, items, place, moved);
        items[place - 1] = item;
        DropNilsAtEnd();
    }

    internal LuaValue RemoveAt(int place)
    {
        if (place < 1 || place > count) return default;
        var item = items[place - 1];
        Array.Copy(items, place, items, place - 1, count - place);
        items[--count] = default;
        DropNilsAtEnd();
        return item;
    }

    internal Span<LuaValue> Items => items.AsSpan(0, count);

    bool SetItem(double key, LuaValue value)
    {
        int item = (int)key;
        if (item != key || item < 1 || item > count + 1) return false;
        if (item > count)
        {
            if (value.IsNil) return others == null;
            Add(value);
            return true;
        }
        items[item - 1] = value;
        if (item == count) DropNilsAtEnd();
        return true;
    }

    void SetOther(LuaValue key, LuaValue value)
    {
        if (key.IsNil || key.IsNumber && double.IsNaN(key.Amount)) throw new LuaException($"{key} can't be a key");
        // A key that was there stays, since a loop over the table may have arrived at it.
        if (!value.IsNil || others?.ContainsKey(key) == true) (others ??= [])[key] = value;
    }

    internal void DropNilsAtEnd()
    {
        while (count > 0 && items[count - 1].IsNil) count--;
    }

    public IEnumerator<KeyValuePair<LuaValue, LuaValue>> GetEnumerator()
    {
        for (int n = 0; n < count; n++)
            if (!items[n].IsNil) yield return new(n + 1.0, items[n]);
        for (int n = 0; n < Shape.Names.Length; n++)
            if (!Fields[n].IsNil) yield return new(Shape.Names[n], Fields[n]);
        if (others == null) yield break;
        foreach (var entry in others)
            if (!entry.Value.IsNil) yield return entry;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// The entry after that of a key, which a loop may have emptied meanwhile.
    internal KeyValuePair<LuaValue, LuaValue> Next(LuaValue key)
    {
        if (key.IsNil) return this.FirstOrDefault();
        IEnumerable<KeyValuePair<LuaValue, LuaValue>> entries = others ?? [];
        if (others?.ContainsKey(key) != true)
        {
            var fields = Shape.Names.Select((name, n) => KeyValuePair.Create((LuaValue)name, Fields[n]));
            entries = items.Select((item, n) => KeyValuePair.Create((LuaValue)(n + 1.0), item)).Concat(fields).Concat(entries);
        }
        return entries.SkipWhile(entry => entry.Key != key).Skip(1).FirstOrDefault(entry => !entry.Value.IsNil);
    }
}
