using Quorvin.Lua.Compiling;

namespace Quorvin.Lua;

/// A function of a script, or one that the host lends to scripts.
public sealed class LuaFunction
{
    internal readonly LuaMachine Machine;
    internal readonly LuaValue[] Captured = [];
    internal Delegate? Code; // takes the parameters one by one; null before the first call
    internal FieldSite[] Sites = [];

    internal Shape[] Shapes = [];
    internal readonly Prototype? Prototype; // null when the host lends it
    internal readonly int FirstPlace;

    internal LuaFunction(Prototype prototype, LuaValue[] captured)
    {
        (Prototype, Machine, Captured, FirstPlace) = (prototype, prototype.Machine, captured, prototype.FirstPlace);
        (Code, Sites, Shapes) = (prototype.Code, prototype.Sites, prototype.Shapes);
    }

    /// For what scripts call all the time: it sees to the number of its results itself.
    internal LuaFunction(LuaMachine machine, Delegate code) => (Machine, Code) = (machine, code);

    /// A function of the host. Whatever it throws becomes an error of the script at the place of the call.
    public LuaFunction(LuaMachine machine, Func<LuaValue, LuaValue> code)
    {
        Machine = machine;
        Code = (Code1)((_, a) =>
        {
            var result = machine.Guard(code, a);
            machine.Results = 1;
            return result;
        });
    }

    /// The same with any number of arguments and results.
    public LuaFunction(LuaMachine machine, Func<LuaValue[], LuaValue[]> code)
    {
        Machine = machine;
        Code = (CodeMany)((_, arguments) => machine.Return(machine.Guard(code, arguments)));
    }

    /// Calls it for the host. Gives the first result.
    public LuaValue Call(params ReadOnlySpan<LuaValue> arguments)
    {
        Machine.BeginCall();
        return Invoke([.. arguments]);
    }

    internal LuaValue Invoke(params LuaValue[] arguments)
    {
        if (Code == null) Prepare();
        return Code switch
        {
            Code0 code => code(this),
            Code1 code => code(this, At(0)),
            Code2 code => code(this, At(0), At(1)),
            Code3 code => code(this, At(0), At(1), At(2)),
            Code4 code => code(this, At(0), At(1), At(2), At(3)),
            Code5 code => code(this, At(0), At(1), At(2), At(3), At(4)),
            Code6 code => code(this, At(0), At(1), At(2), At(3), At(4), At(5)),
            var code => ((CodeMany)code!)(this, arguments),
        };

        LuaValue At(int n) => n < arguments.Length ? arguments[n] : default;
    }

    /// Functions are compiled when they are first needed.
    internal void Prepare()
    {
        Prototype!.Prepare();
        (Code, Sites, Shapes) = (Prototype.Code, Prototype.Sites, Prototype.Shapes);
    }

    internal LuaException Error(int line, string message) => new(message, Machine.Describe(FirstPlace + line));
}
