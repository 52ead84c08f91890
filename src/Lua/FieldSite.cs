using System.Runtime.CompilerServices;
using Quorvin.Lua.Compiling;

namespace Quorvin.Lua;

/// A place in a script where a field is either read or written. It remembers where the field was, since the next table is
/// mostly like the last one.
sealed class FieldSite(string name)
{
    Shape? shape; // has the field
    int place;
    Shape? lacking; // doesn't have it

    // When it is read
    Shape? parent;
    int placeInParent; // -1 when it isn't there

    // When it is written
    Shape? longer; // `lacking` with the field added

    [MethodImpl(Instructions.Apart)]
    public LuaValue Get(LuaValue of, LuaFunction self, int line)
    {
        if (of.Kind is LuaTable table && table.Shape == shape)
        {
            var value = table.Fields[place];
            if (value.Kind != null) return value;
        }
        return Seek(of, self, line);
    }

    [MethodImpl(Instructions.Apart)]
    public void Set(LuaValue of, LuaValue value, LuaFunction self, int line)
    {
        if (of.Kind is LuaTable table && table.Shape == shape) table.Fields[place] = value;
        else Add(of, value, self, line);
    }

    LuaValue Seek(LuaValue of, LuaFunction self, int line)
    {
        if (of.Kind is string) return self.Machine.Globals["string"].Table?[name] ?? default; // as in text:sub(1, 3)
        if (of.Kind is not LuaTable table) throw self.Error(line, $"{of.TypeName} has no field '{name}'");
        if (table.Shape == shape)
        {
            // it is nil
        }
        else if (place < table.Shape.Names.Length && (object)table.Shape.Names[place] == name)
        {
            shape = table.Shape; // tables that began alike differ only in what was added later
            if (table.Fields[place] is { IsNil: false } own) return own;
        }
        else if (table.Shape != lacking || table.HasOthers)
        {
            int found = table.Shape.Find(name);
            if (found >= 0) (shape, place) = (table.Shape, found);
            else if (!table.HasOthers) lacking = table.Shape;
            if (table.Own(name) is { IsNil: false } own) return own;
        }
        return table.Parent is { } above ? Inherit(above) : default;
    }

    LuaValue Inherit(LuaTable above)
    {
        if (above.Shape != parent) (parent, placeInParent) = (above.Shape, above.Shape.Find(name));
        if (placeInParent >= 0 && above.Fields[placeInParent] is { IsNil: false } value) return value;
        return placeInParent < 0 && !above.HasOthers && above.Parent == null ? default : above[name];
    }

    void Add(LuaValue to, LuaValue value, LuaFunction self, int line)
    {
        if (to.Kind is not LuaTable table) throw self.Error(line, $"{to.TypeName} can't have a field '{name}'");
        if (name == LuaTable.Index || value.IsNil || table.HasOthers)
        {
            table.SetField(name, value);
            return;
        }
        if (table.Shape == lacking && longer != null)
        {
            table.Append(longer, value);
            return;
        }
        var before = table.Shape;
        table.SetField(name, value);
        if (table.Shape != before) (lacking, longer) = (before, table.Shape);
        else if (!table.HasOthers) (shape, place) = (before, before.Find(name));
    }
}
