/*
 * Puts the table `math` into a machine's globals, with functions that work on the `Number` of
 * their arguments.
 */
namespace Quorvin.Lua.Library;

/// Without random numbers: matches have to be the same everywhere.
static class MathLibrary
{
    public static void Open(LuaMachine machine)
    {
        var math = new LuaTable();
        machine.Globals["math"] = math;
        (math["pi"], math["huge"]) = (Math.PI, double.PositiveInfinity);
        foreach (var (name, function) in new (string, Func<double, double>)[]
            { ("abs", Math.Abs), ("ceil", Math.Ceiling), ("floor", Math.Floor), ("sqrt", Math.Sqrt), ("exp", Math.Exp), ("log", Math.Log) })
            math[name] = new LuaFunction(machine, value => function(value.Number));
        // Without arguments `Max` and `Min` throw on the empty sequence, which the script gets as
        // an error.
        math["max"] = new LuaFunction(machine, values => [values.Max(value => value.Number)]);
        math["min"] = new LuaFunction(machine, values => [values.Min(value => value.Number)]);
    }
}
