using Quorvin.Lua.Compiling;

namespace Quorvin.Lua;

/// A function of a script, or one that the host lends to scripts.
public sealed class LuaFunction
{
    internal readonly LuaMachine Machine;
    internal readonly Prototype Prototype = null!; // only scripts have it, and need it
    internal readonly LuaValue[] Captured = [];
    internal Delegate? Code; // takes the parameters one by one; null before the first call

    internal LuaFunction(Prototype prototype, LuaValue[] captured) =>
        (Machine, Prototype, Captured, Code) = (prototype.Machine, prototype, captured, prototype.Code);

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
        bool isFirst = Machine.Budget.Open();
        try
        {
            return Invoke([.. arguments]);
        }
        finally
        {
            if (isFirst) Machine.Budget.Close();
        }
    }

    internal LuaValue Invoke(params LuaValue[] arguments)
    {
        return (Code ??= Prototype.Prepare()) switch
        {
            Code0 code => code(this),
            Code1 code => code(this, At(0)),
            Code2 code => code(this, At(0), At(1)),
            Code3 code => code(this, At(0), At(1), At(2)),
            Code4 code => code(this, At(0), At(1), At(2), At(3)),
            Code5 code => code(this, At(0), At(1), At(2), At(3), At(4)),
            Code6 code => code(this, At(0), At(1), At(2), At(3), At(4), At(5)),
            var code => ((CodeMany)code)(this, arguments),
        };

        LuaValue At(int n) => n < arguments.Length ? arguments[n] : default;
    }

    internal LuaException Error(int line, string message) => new(message, Machine.Describe(Prototype.FirstPlace + line));
}
