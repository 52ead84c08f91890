/*
 * Turns one FunctionBody into a delegate: the constructor picks the delegate type and sets up a
 * DynamicMethod, then Compile emits the body and returns the code with the names and shapes that
 * it refers to by index. An instance is good for one Compile, since everything goes into the same
 * ILGenerator. Statements are translated here and expressions by ExpressionCompiler, both writing
 * through one CodeWriter. Compiled code returns its first result directly and leaves the count and
 * further results with the machine. Inner functions aren't translated along with it but referred
 * to by number.
 */
using System.Reflection.Emit;
using Quorvin.Lua.Syntax;

namespace Quorvin.Lua.Compiling;

/// Translates a function into .NET's intermediate language, which then becomes machine code.
sealed class FunctionCompiler
{
    /// <summary>
    /// The index is the number of parameters, so the order matters. Variadic functions and those
    /// with seven or more parameters use CodeMany, which gets an array.
    /// </summary>
    static readonly Type[] Codes = [typeof(Code0), typeof(Code1), typeof(Code2), typeof(Code3), typeof(Code4), typeof(Code5), typeof(Code6)];

    const int MostCode = 60_000; // bytes. More would take too much of the stack

    readonly FunctionBody body;
    readonly Type type;
    readonly DynamicMethod method;
    readonly ILGenerator il;
    readonly CodeWriter code;
    readonly ExpressionCompiler expressions;
    readonly Stack<Label> loopEnds = new();

    public FunctionCompiler(FunctionBody body)
    {
        this.body = body;
        type = body.IsVariadic || body.Parameters.Count >= Codes.Length ? typeof(CodeMany) : Codes[body.Parameters.Count];
        var parameters = type.GetMethod("Invoke")!.GetParameters().Select(parameter => parameter.ParameterType);
        // The signature must be that of the delegate, or CreateDelegate fails. skipVisibility lets
        // the code reach members that aren't public, such as LuaFunction.Captured. Without
        // InitLocals a local may start with any content, so each must be written before it is
        // read.
        method = new($"{body.Chunk}:{body.Line}", typeof(LuaValue), [.. parameters], typeof(Instructions).Module, skipVisibility: true) { InitLocals = false };
        il = method.GetILGenerator();
        code = new(body, il);
        expressions = new(body, code, il);
    }

    public CompiledFunction Compile()
    {
        code.Emit("Enter", body.Line);
        code.TakeArguments(areInArray: type == typeof(CodeMany));
        Block(body.Statements);
        // A body may end without a return, and .NET code must not run past its end. After a return
        // this part is just never reached.
        Return([]);
        // The length is known only once everything is emitted. The check comes before
        // CreateDelegate, so a function that is too long never gets to run.
        if (il.ILOffset > MostCode) throw new LuaException("This function is too long", $"{body.Chunk}:{body.Line}");
        return new(method.CreateDelegate(type), [.. code.Fields], [.. expressions.Shapes]);
    }

    void Block(Statement[] statements)
    {
        foreach (var statement in statements) Translate(statement);
    }

    void Translate(Statement statement)
    {
        switch (statement)
        {
            case Statement.Local local: Declare(local.Variables, local.Values); break;
            case Statement.LocalFunction local: LocalFunction(local); break;
            // One target with one value needs no temporary variables. This case has to come before
            // the general one, which would match it too.
            case Statement.Assignment { Targets: [var target], Values: [var value] }: Assign(target, value); break;
            case Statement.Assignment assignment: Assign(assignment.Targets, assignment.Values); break;
            // An expression leaves one value even if nobody wants it, and the stack must be level
            // again after a statement.
            case Statement.Call call: expressions.Value(call.Expression); il.Emit(OpCodes.Pop); break;
            case Statement.Do block: Block(block.Body); break;
            case Statement.If choice: If(choice); break;
            case Statement.While loop: Loop(loop.Line, () => Block(loop.Body), top => expressions.Branch(loop.Condition, top, true), testsFirst: true); break;
            // Goes back to the top as long as the condition is false, the reverse of `while`, and
            // runs its body once before the first test.
            case Statement.Repeat loop: Loop(loop.Line, () => Block(loop.Body), top => expressions.Branch(loop.Until, top, false), testsFirst: false); break;
            case Statement.CountingLoop loop: Count(loop); break;
            case Statement.Loop loop: Iterate(loop); break;
            case Statement.Return result: Return(result.Values); break;
            // The top of loopEnds belongs to the innermost loop. Outside a loop Peek would throw,
            // so the syntax tree must not have a break there.
            case Statement.Break: il.Emit(OpCodes.Br, loopEnds.Peek()); break;
        }
    }

    void Declare(Variable[] variables, Expression[] values)
    {
        for (int n = 0; n < variables.Length; n++)
        {
            // How far the variable lies past the last value. In `local a, b, c = 1, f()` it is -1,
            // 0 and 1: a gets 1, b the first result of f, and c gets Result(1), the second.
            // Nothing may be called between f and this reading of its results.
            int further = n - values.Length + 1;
            if (further <= 0) code.Declare(variables[n], () => expressions.Value(values[n]));
            else if (values.Length > 0 && values[^1].IsOpen) code.Declare(variables[n], () => code.Result(further));
            else code.Declare(variables[n], () => code.Emit("Nil"));
        }
        // Values without a variable are worked out all the same.
        foreach (var value in values.Skip(variables.Length))
        {
            expressions.Value(value);
            il.Emit(OpCodes.Pop);
        }
    }

    void LocalFunction(Statement.LocalFunction local)
    {
        if (local.Variable.IsShared) code.Declare(local.Variable, () => code.Emit("Nil")); // it captures itself
        // The closure takes the cell that exists when it is made, and Set fills that same cell.
        // Another Declare would make a new cell that the closure doesn't hold, and the function
        // would find nil under its own name.
        if (local.Variable.IsShared) code.Set(local.Variable, () => expressions.Value(local.Function));
        else code.Declare(local.Variable, () => expressions.Value(local.Function));
    }

    void Assign(Expression target, Expression value)
    {
        switch (target)
        {
            case Expression.Local local: code.Set(local.Variable, () => expressions.Value(value)); break;
            case Expression.Global global: code.Set(global.Line, global.Name, () => code.EmitWithSelf("Globals"), () => expressions.Value(value)); break;
            case Expression.Index { Key: Expression.Constant { Value.Text: { } name } } index: code.Set(index.Line, name, () => expressions.Value(index.Of),
                () => expressions.Value(value)); break;
            case Expression.Index index:
                expressions.Value(index.Of);
                expressions.Value(index.Key);
                expressions.Value(value);
                code.Emit("SetIndex", index.Line);
                break;
        }
    }

    // All is worked out before anything changes.
    void Assign(Expression[] targets, Expression[] values)
    {
        // `i, t[i] = i + 1, 20` must write to the entry for the old i, so tables and keys are kept
        // before anything is assigned. A constant text key stays one and still goes through a
        // field site.
        var ready = targets.Select(target => target is Expression.Index index
            ? index with { Of = expressions.Keep(index.Of), Key = expressions.Keep(index.Key) } : target).ToArray();
        // These temporaries receive all values first, which is why `a, b = b, a` swaps. Declare
        // also covers a different number of values and targets.
        var results = targets.Select(_ => new Variable("")).ToArray();
        Declare(results, values);
        for (int n = 0; n < targets.Length; n++) Assign(ready[n], new Expression.Local(ready[n].Line, results[n]));
    }

    void If(Statement.If choice)
    {
        Label otherwise = il.DefineLabel(), end = il.DefineLabel();
        expressions.Branch(choice.Condition, otherwise, when: false);
        Block(choice.Then);
        // Without an else both labels mark the same place, so there is nothing to jump over.
        if (choice.Else.Length > 0) il.Emit(OpCodes.Br, end);
        il.MarkLabel(otherwise);
        Block(choice.Else);
        il.MarkLabel(end);
    }

    /// <summary>
    /// The test stands after the body and jumps back to the top, so a loop that tests first is
    /// entered at `next`. `round` is emitted while `end` lies on loopEnds, where it and any break
    /// within it find the way out.
    /// </summary>
    void Loop(int line, Action round, Action<Label> test, bool testsFirst)
    {
        Label top = il.DefineLabel(), next = il.DefineLabel(), end = il.DefineLabel();
        if (testsFirst) il.Emit(OpCodes.Br, next);
        il.MarkLabel(top);
        code.Emit("Step", line);
        loopEnds.Push(end);
        round();
        loopEnds.Pop();
        il.MarkLabel(next);
        test(top);
        il.MarkLabel(end);
    }

    void Count(Statement.CountingLoop loop)
    {
        // These are kept apart from the script's variable, so assigning to that one in the body
        // doesn't change the count. Start, limit and step are worked out once, in this order.
        LocalBuilder at = il.DeclareLocal(typeof(double)), limit = il.DeclareLocal(typeof(double)), step = il.DeclareLocal(typeof(double));
        expressions.Number(loop.From);
        il.Emit(OpCodes.Stloc, at);
        expressions.Number(loop.To);
        il.Emit(OpCodes.Stloc, limit);
        if (loop.Step == null) il.Emit(OpCodes.Ldc_R8, 1d); else expressions.Number(loop.Step);
        il.Emit(OpCodes.Stloc, step);
        Loop(loop.Line, () =>
        {
            code.Declare(loop.Variable, () =>
            {
                il.Emit(OpCodes.Ldloc, at);
                code.Emit("OfNumber");
            });
            Block(loop.Body);
            il.Emit(OpCodes.Ldloc, at);
            il.Emit(OpCodes.Ldloc, step);
            il.Emit(OpCodes.Add);
            il.Emit(OpCodes.Stloc, at);
        }, top =>
        {
            il.Emit(OpCodes.Ldloc, at);
            il.Emit(OpCodes.Ldloc, limit);
            // A written step may be negative, so GoesOn finds the direction at run time. Without
            // one the loop counts up by 1, and Ble ends it once `at` is above the limit or either
            // is NaN.
            if (loop.Step != null)
            {
                il.Emit(OpCodes.Ldloc, step);
                code.Emit("GoesOn");
                il.Emit(OpCodes.Brtrue, top);
            }
            else
            {
                il.Emit(OpCodes.Ble, top);
            }
        }, testsFirst: true);
    }

    void Iterate(Statement.Loop loop)
    {
        // No script code can name these. `control` is separate from the script's first variable,
        // so a body that assigns to that variable doesn't affect the next call.
        Variable function = new("function"), state = new("state"), control = new("control");
        Declare([function, state, control], loop.Values);
        Loop(loop.Line, () =>
        {
            code.Set(control, () =>
            {
                code.Get(function);
                code.Get(state);
                code.Get(control);
                code.Call(2, loop.Line, isOpen: false);
            });
            code.Get(control);
            code.Emit("IsNil");
            // A nil as first result ends the loop before the variables of this round are set.
            il.Emit(OpCodes.Brtrue, loopEnds.Peek());
            for (int n = 0; n < loop.Variables.Length; n++)
            {
                int result = n;
                // The further results are read before the body runs, since calls in it could
                // replace them in the machine.
                code.Declare(loop.Variables[n], () => { if (result == 0) code.Get(control); else code.Result(result); });
            }
            Block(loop.Body);
        }, top => il.Emit(OpCodes.Br, top), testsFirst: false);
    }

    void Return(Expression[] values)
    {
        switch (values)
        {
            case []: code.Emit("Nil"); break;
            case [{ IsOpen: true } all]:
                // The call has already left its count and further results in the machine, so they
                // are passed on untouched along with the value.
                expressions.Value(all);
                il.Emit(OpCodes.Ret);
                return;
            case [var value]: expressions.Value(value); break;
            case [var first, { IsOpen: false } second]:
                expressions.Value(first);
                expressions.Value(second);
                code.EmitWithSelf("ReturnTwo");
                il.Emit(OpCodes.Ret);
                return;
            default:
                expressions.Values(values, values[^1].IsOpen);
                code.EmitWithSelf("Return");
                il.Emit(OpCodes.Ret);
                return;
        }
        // Comes after the value is worked out, because calls inside it leave counts of their own.
        // Only no value or a single one gets here.
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, values.Length);
        code.Emit("HasResults");
        il.Emit(OpCodes.Ret);
    }
}
