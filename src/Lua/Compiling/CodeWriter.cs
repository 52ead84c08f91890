/*
 * Wraps an ILGenerator with the pieces that the compilers emit: access to variables, field access
 * through numbered sites, and calls of the static methods in Instructions, which are found by
 * name. TakeArguments has to run before the body is translated, since it settles where each
 * parameter lives. After that a variable is in a local, in an argument or in the function's
 * captured array, and Get, Set and Cell pick the place. In the emitted code argument 0 is the
 * running LuaFunction.
 */
using System.Reflection;
using System.Reflection.Emit;
using Quorvin.Lua.Syntax;

namespace Quorvin.Lua.Compiling;

/// Writes the code of a function: its variables, the fields it uses, and calls of instructions.
sealed class CodeWriter(FunctionBody body, ILGenerator il)
{
    /// <summary>
    /// ToDictionary throws on a second method of the same name, so the overloads of Call are left
    /// out and kept in Calls.
    /// </summary>
    static readonly Dictionary<string, MethodInfo> Instruction = typeof(Instructions).GetMethods(BindingFlags.Public | BindingFlags.Static)
        .Where(method => method.Name != nameof(Instructions.Call)).ToDictionary(method => method.Name);
    /// <summary>
    /// Sorted by parameter count, so that the index is the number of script arguments: the overload
    /// with only function, self, line and isOpen is Calls[0], and the one with six arguments more
    /// is Calls[6].
    /// </summary>
    static readonly MethodInfo[] Calls =
        [.. typeof(Instructions).GetMember(nameof(Instructions.Call)).Cast<MethodInfo>().OrderBy(call => call.GetParameters().Length)];

    static readonly MethodInfo GetField = typeof(FieldSite).GetMethod(nameof(FieldSite.Get))!, SetField = typeof(FieldSite).GetMethod(nameof(FieldSite.Set))!;
    static readonly FieldInfo Captured = typeof(LuaFunction).GetField(nameof(LuaFunction.Captured), BindingFlags.NonPublic | BindingFlags.Instance)!;
    static readonly FieldInfo CellValue = typeof(Cell).GetField(nameof(Compiling.Cell.Value))!;

    readonly Dictionary<Variable, LocalBuilder> locals = [];
    readonly Dictionary<Variable, int> arguments = [];

    public static int MostArguments => Calls.Length - 1;

    /// The names that it reads and writes, one for each place where it does.
    public List<string> Fields { get; } = [];

    public void TakeArguments(bool areInArray)
    {
        for (int n = 0; n < body.Parameters.Count; n++)
        {
            var (parameter, argument) = (body.Parameters[n], n);
            // From an array each parameter is copied into a local. Otherwise only a shared one is,
            // since it needs a cell; a plain one stays in its argument, one place further on
            // because the function comes first.
            if (areInArray) Declare(parameter, () => FromArray("Argument", argument));
            else if (parameter.IsShared) Declare(parameter, () => il.Emit(OpCodes.Ldarg, argument + 1));
            else arguments[parameter] = argument + 1;
        }
    }

    /// The arguments that have no name.
    public void GetRest() => FromArray("Rest", body.Parameters.Count);

    void FromArray(string instruction, int place)
    {
        il.Emit(OpCodes.Ldarg_1);
        il.Emit(OpCodes.Ldc_I4, place);
        Emit(instruction);
    }

    /// Code that makes values is given as a function, since something may have to come before it.
    public void Declare(Variable variable, Action value)
    {
        value();
        // The constructor takes the value from the stack. A new cell is made each time this code
        // runs, so closures made in different rounds of a loop don't share the variable.
        if (variable.IsShared) il.Emit(OpCodes.Newobj, typeof(Cell).GetConstructors()[0]);
        if (!locals.TryGetValue(variable, out var local)) locals[variable] = local = il.DeclareLocal(variable.IsShared ? typeof(Cell) : typeof(LuaValue));
        il.Emit(OpCodes.Stloc, local);
    }

    public void Get(Variable variable)
    {
        if (variable.IsShared)
        {
            Cell(variable);
            il.Emit(OpCodes.Ldfld, CellValue);
        }
        else if (locals.TryGetValue(variable, out var local))
        {
            il.Emit(OpCodes.Ldloc, local);
        }
        else if (arguments.TryGetValue(variable, out int argument))
        {
            il.Emit(OpCodes.Ldarg, argument);
        }
        else
        {
            // An enclosing function owns this variable. Its value was copied into Captured when
            // the closure was made, at the index that the variable has in body.Captured.
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Ldfld, Captured);
            il.Emit(OpCodes.Ldc_I4, body.Captured.IndexOf(variable));
            il.Emit(OpCodes.Ldelem, typeof(LuaValue));
        }
    }

    /// <summary>
    /// A captured variable can only be written through its cell: if it isn't shared, the lookup in
    /// `arguments` throws while compiling.
    /// </summary>
    public void Set(Variable variable, Action value)
    {
        // Stfld wants the cell beneath the value, so the cell is pushed first.
        if (variable.IsShared) Cell(variable);
        value();
        if (variable.IsShared) il.Emit(OpCodes.Stfld, CellValue);
        else if (locals.TryGetValue(variable, out var local)) il.Emit(OpCodes.Stloc, local);
        else il.Emit(OpCodes.Starg, arguments[variable]);
    }

    /// <summary>
    /// Pushes the cell itself, not its content, for access through it or for handing it on to a
    /// closure. The variable must be shared.
    /// </summary>
    public void Cell(Variable variable)
    {
        if (locals.TryGetValue(variable, out var local))
        {
            il.Emit(OpCodes.Ldloc, local);
            return;
        }
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, body.Captured.IndexOf(variable));
        Emit("CapturedCell");
    }

    public void Get(int line, string name, Action of)
    {
        Site(name);
        of();
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        il.Emit(OpCodes.Call, GetField);
    }

    public void Set(int line, string name, Action of, Action value)
    {
        Site(name);
        of();
        value();
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        il.Emit(OpCodes.Call, SetField);
    }

    void Site(string name)
    {
        // The index is written into the code as the site's number, so the list may only grow at
        // its end. One name used in two places gets two numbers.
        Fields.Add(name);
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, Fields.Count - 1);
        Emit("Site");
    }

    /// <summary>
    /// The arguments must be on the stack already. An unknown name throws while compiling, not when
    /// the script runs.
    /// </summary>
    public void Emit(string instruction) => il.Emit(OpCodes.Call, Instruction[instruction]);

    public void EmitWithSelf(string instruction)
    {
        il.Emit(OpCodes.Ldarg_0);
        Emit(instruction);
    }

    /// With what an error needs to name its place.
    public void Emit(string instruction, int line)
    {
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        Emit(instruction);
    }

    /// <summary>
    /// Expects the function and then `count` arguments on the stack, at most MostArguments of them.
    /// </summary>
    public void Call(int count, int line, bool isOpen)
    {
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        il.Emit(isOpen ? OpCodes.Ldc_I4_1 : OpCodes.Ldc_I4_0);
        il.Emit(OpCodes.Call, Calls[count]);
    }

    /// <summary>
    /// Callers count from 1, which is the second result, because the first is what the call itself
    /// left on the stack.
    /// </summary>
    public void Result(int n)
    {
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, n);
        Emit("Result");
    }

    public void Array<T>(Type type, T[] items, Action<T> value)
    {
        il.Emit(OpCodes.Ldc_I4, items.Length);
        il.Emit(OpCodes.Newarr, type);
        for (int n = 0; n < items.Length; n++)
        {
            // Stelem uses up the reference to the array, so each item gets a copy and the array
            // remains at the end.
            il.Emit(OpCodes.Dup);
            il.Emit(OpCodes.Ldc_I4, n);
            value(items[n]);
            il.Emit(OpCodes.Stelem, type);
        }
    }
}
