namespace Quorvin.Lua.Library;

/// Without random numbers: matches have to be the same everywhere.
static class MathLibrary
{
    public static void Open(LuaMachine machine)
    {
        var math = new LuaTable();
        machine.Globals["math"] = math;
        (math["pi"], math["huge"]) = (Math.PI, double.PositiveInfinity);
        foreach (var function in new Func<double, double>[] { Math.Abs, Math.Ceiling, Math.Floor, Math.Sqrt, Math.Exp, Math.Log })
            math[function == Math.Ceiling ? "ceil" : function.Method.Name.ToLowerInvariant()] = new LuaFunction(machine, value => function(value.Number));
        math["max"] = new LuaFunction(machine, values => [values.Max(value => value.Number)]);
        math["min"] = new LuaFunction(machine, values => [values.Min(value => value.Number)]);
    }
}
