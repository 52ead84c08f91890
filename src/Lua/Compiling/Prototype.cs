using Quorvin.Lua.Syntax;

namespace Quorvin.Lua.Compiling;

/// A function in one machine, before it has its captured variables.
/// <param name="firstPlace">Of its module; a line is added to it.</param>
sealed class Prototype(LuaMachine machine, FunctionBody body, int firstPlace)
{
    public LuaMachine Machine => machine;
    public int FirstPlace => firstPlace;
    public Delegate? Code { get; private set; }
    public FieldSite[] Sites { get; private set; } = [];
    public Shape[] Shapes { get; private set; } = [];

    public Prototype[] Inner => field ??= [.. body.Inner.Select(inner => new Prototype(machine, inner, firstPlace))];

    public Delegate Prepare()
    {
        if (Code != null) return Code;
        var compiled = machine.Guard(body => body.Compile(), body);
        (Shapes, Sites) = (compiled.Shapes, [.. compiled.Fields.Select(name => new FieldSite(name))]);
        return Code = compiled.Code;
    }
}
