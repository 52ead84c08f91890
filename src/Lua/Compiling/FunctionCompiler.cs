using System.Reflection;
using System.Reflection.Emit;
using Quorvin.Lua.Syntax;

namespace Quorvin.Lua.Compiling;

/// Translates a function into .NET's intermediate language. Each expression leaves its value on the stack.
sealed class FunctionCompiler
{
    static readonly Type[] Codes = [typeof(Code0), typeof(Code1), typeof(Code2), typeof(Code3), typeof(Code4), typeof(Code5), typeof(Code6)];

    static readonly Dictionary<string, MethodInfo> Instruction = typeof(Instructions).GetMethods(BindingFlags.Public | BindingFlags.Static)
        .Where(method => method.Name != nameof(Instructions.Call)).ToDictionary(method => method.Name);
    static readonly MethodInfo[] Calls = [.. typeof(Instructions).GetMember(nameof(Instructions.Call)).Cast<MethodInfo>().OrderBy(call => call.GetParameters().Length)];

    static readonly MethodInfo GetField = typeof(FieldSite).GetMethod(nameof(FieldSite.Get))!, SetField = typeof(FieldSite).GetMethod(nameof(FieldSite.Set))!;
    static readonly FieldInfo Captured = Field(typeof(LuaFunction), nameof(LuaFunction.Captured));
    static readonly FieldInfo CellValue = Field(typeof(Cell), nameof(Compiling.Cell.Value));

    readonly FunctionBody body;
    readonly Type type;
    readonly DynamicMethod method;
    readonly ILGenerator il;
    readonly Dictionary<Variable, LocalBuilder> locals = [];
    readonly Dictionary<Variable, int> arguments = [];
    readonly Stack<Label> loopEnds = new();
    readonly List<string> fields = [];
    readonly List<Shape> shapes = [];
    LocalBuilder? rest;

    public FunctionCompiler(FunctionBody body)
    {
        this.body = body;
        type = body.IsVariadic || body.Parameters.Count >= Codes.Length ? typeof(CodeMany) : Codes[body.Parameters.Count];
        var parameters = type.GetMethod("Invoke")!.GetParameters().Select(parameter => parameter.ParameterType);
        method = new($"{body.Chunk}:{body.Line}", typeof(LuaValue), [.. parameters], typeof(Instructions).Module, skipVisibility: true) { InitLocals = false };
        il = method.GetILGenerator();
    }

    public CompiledFunction Compile()
    {
        Emit("Enter", body.Line);
        TakeArguments();
        Block(body.Statements);
        Return([]);
        return new(method.CreateDelegate(type), [.. fields], [.. shapes]);
    }

    void TakeArguments()
    {
        for (int n = 0; n < body.Parameters.Count; n++)
        {
            var (parameter, argument) = (body.Parameters[n], n);
            if (type == typeof(CodeMany)) Declare(parameter, () => FromArguments("Argument", argument));
            else if (parameter.IsShared) Declare(parameter, () => il.Emit(OpCodes.Ldarg, argument + 1));
            else arguments[parameter] = argument + 1;
        }
        if (!body.IsVariadic) return;
        rest = il.DeclareLocal(typeof(LuaValue[]));
        FromArguments("Rest", body.Parameters.Count);
        il.Emit(OpCodes.Stloc, rest);
    }

    void FromArguments(string instruction, int place)
    {
        il.Emit(OpCodes.Ldarg_1);
        il.Emit(OpCodes.Ldc_I4, place);
        Emit(instruction);
    }

    // Statements

    void Block(Statement[] statements)
    {
        foreach (var statement in statements) Emit(statement);
    }

    void Emit(Statement statement)
    {
        switch (statement)
        {
            case Statement.Local local: Declare(local.Variables, local.Values); break;
            case Statement.LocalFunction local: LocalFunction(local); break;
            case Statement.Assignment { Targets: [var target], Values: [var value] }: Assign(target, value); break;
            case Statement.Assignment assignment: Assign(assignment.Targets, assignment.Values); break;
            case Statement.Call call: Value(call.Expression); il.Emit(OpCodes.Pop); break;
            case Statement.Do block: Block(block.Body); break;
            case Statement.If choice: If(choice); break;
            case Statement.While loop: Loop(loop.Line, () => Block(loop.Body), top => Branch(loop.Condition, top, true), testsFirst: true); break;
            case Statement.Repeat loop: Loop(loop.Line, () => Block(loop.Body), top => Branch(loop.Until, top, false), testsFirst: false); break;
            case Statement.CountingLoop loop: Count(loop); break;
            case Statement.Loop loop: Iterate(loop); break;
            case Statement.Return result: Return(result.Values); break;
            case Statement.Break: il.Emit(OpCodes.Br, loopEnds.Peek()); break;
        }
    }

    void Declare(Variable[] variables, Expression[] values)
    {
        for (int n = 0; n < variables.Length; n++)
        {
            int further = n - values.Length + 1;
            if (further <= 0) Declare(variables[n], () => Value(values[n]));
            else if (values.Length > 0 && values[^1].IsOpen) Declare(variables[n], () => Result(further));
            else Declare(variables[n], () => Emit("Nil"));
        }
        Drop(values, variables.Length);
    }

    // Values without a variable are worked out all the same.
    void Drop(Expression[] values, int from)
    {
        foreach (var value in values.Skip(from))
        {
            Value(value);
            il.Emit(OpCodes.Pop);
        }
    }

    void LocalFunction(Statement.LocalFunction local)
    {
        if (local.Variable.IsShared) Declare(local.Variable, () => Emit("Nil")); // it captures itself
        if (local.Variable.IsShared) Set(local.Variable, () => Value(local.Function));
        else Declare(local.Variable, () => Value(local.Function));
    }

    void Assign(Expression target, Expression value)
    {
        switch (target)
        {
            case Expression.Local local: Set(local.Variable, () => Value(value)); break;
            case Expression.Global global: Set(global.Line, global.Name, () => EmitWithSelf("Globals"), () => Value(value)); break;
            case Expression.Index { Key: Expression.Constant { Value.Text: { } name } } index: Set(index.Line, name, () => Value(index.Of), () => Value(value)); break;
            case Expression.Index index:
                Value(index.Of);
                Value(index.Key);
                Value(value);
                Emit("SetIndex", index.Line);
                break;
        }
    }

    // All is worked out before anything changes.
    void Assign(Expression[] targets, Expression[] values)
    {
        var ready = targets.Select(target => target is Expression.Index index ? index with { Of = Keep(index.Of), Key = Keep(index.Key) } : target).ToArray();
        var results = targets.Select(_ => new Variable("")).ToArray();
        Declare(results, values);
        for (int n = 0; n < targets.Length; n++) Assign(ready[n], new Expression.Local(ready[n].Line, results[n]));
    }

    Expression Keep(Expression expression)
    {
        if (expression is Expression.Constant) return expression;
        var kept = new Variable("");
        Declare(kept, () => Value(expression));
        return new Expression.Local(expression.Line, kept);
    }

    void If(Statement.If choice)
    {
        Label otherwise = il.DefineLabel(), end = il.DefineLabel();
        Branch(choice.Condition, otherwise, false);
        Block(choice.Then);
        if (choice.Else.Length > 0) il.Emit(OpCodes.Br, end);
        il.MarkLabel(otherwise);
        Block(choice.Else);
        il.MarkLabel(end);
    }

    void Loop(int line, Action round, Action<Label> test, bool testsFirst)
    {
        Label top = il.DefineLabel(), next = il.DefineLabel(), end = il.DefineLabel();
        if (testsFirst) il.Emit(OpCodes.Br, next);
        il.MarkLabel(top);
        Emit("Step", line);
        loopEnds.Push(end);
        round();
        loopEnds.Pop();
        il.MarkLabel(next);
        test(top);
        il.MarkLabel(end);
    }

    void Count(Statement.CountingLoop loop)
    {
        LocalBuilder at = il.DeclareLocal(typeof(double)), limit = il.DeclareLocal(typeof(double)), step = il.DeclareLocal(typeof(double));
        Number(loop.From);
        il.Emit(OpCodes.Stloc, at);
        Number(loop.To);
        il.Emit(OpCodes.Stloc, limit);
        if (loop.Step == null) il.Emit(OpCodes.Ldc_R8, 1d); else Number(loop.Step);
        il.Emit(OpCodes.Stloc, step);
        Loop(loop.Line, () =>
        {
            Declare(loop.Variable, () =>
            {
                il.Emit(OpCodes.Ldloc, at);
                Emit("OfNumber");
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
            if (loop.Step != null)
            {
                il.Emit(OpCodes.Ldloc, step);
                Emit("GoesOn");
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
        Variable[] state = [new("function"), new("state"), new("control")];
        Declare(state, loop.Values);
        var (function, of, control) = (locals[state[0]], locals[state[1]], locals[state[2]]);
        Loop(loop.Line, () =>
        {
            il.Emit(OpCodes.Ldloc, function);
            il.Emit(OpCodes.Ldloc, of);
            il.Emit(OpCodes.Ldloc, control);
            Call(2, loop.Line, isOpen: false);
            il.Emit(OpCodes.Stloc, control);
            il.Emit(OpCodes.Ldloc, control);
            Emit("IsNil");
            il.Emit(OpCodes.Brtrue, loopEnds.Peek());
            for (int n = 0; n < loop.Variables.Length; n++)
            {
                int result = n;
                Declare(loop.Variables[n], () => { if (result == 0) il.Emit(OpCodes.Ldloc, control); else Result(result); });
            }
            Block(loop.Body);
        }, top => il.Emit(OpCodes.Br, top), testsFirst: false);
    }

    void Return(Expression[] values)
    {
        switch (values)
        {
            case []: Emit("Nil"); break;
            case [{ IsOpen: true } all]:
                Value(all);
                il.Emit(OpCodes.Ret);
                return;
            case [var value]: Value(value); break;
            case [var first, { IsOpen: false } second]:
                Value(first);
                Value(second);
                EmitWithSelf("ReturnTwo");
                il.Emit(OpCodes.Ret);
                return;
            default:
                Values(values, values[^1].IsOpen);
                EmitWithSelf("Return");
                il.Emit(OpCodes.Ret);
                return;
        }
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, values.Length);
        Emit("HasResults");
        il.Emit(OpCodes.Ret);
    }

    // Expressions

    void Value(Expression expression)
    {
        switch (expression)
        {
            case Expression.Constant constant: Constant(constant.Value); break;
            case Expression.Rest:
                il.Emit(OpCodes.Ldloc, rest!);
                EmitWithSelf("Spread");
                break;
            case Expression.Local local: Get(local.Variable); break;
            case Expression.Global global: Get(global.Line, global.Name, () => EmitWithSelf("Globals")); break;
            case Expression.Index { Key: Expression.Constant { Value.Text: { } name } } index: Get(index.Line, name, () => Value(index.Of)); break;
            case Expression.Index index:
                Value(index.Of);
                Value(index.Key);
                Emit("GetIndex", index.Line);
                break;
            case Expression.Call call:
                Value(call.Called);
                Call(call.Arguments, 0, call.Line);
                break;
            case Expression.MethodCall call:
                var of = Keep(call.Of);
                Get(call.Line, call.Name, () => Value(of));
                Value(of);
                Call(call.Arguments, 1, call.Line);
                break;
            case Expression.Function function: Close(function); break;
            case Expression.Table table: Table(table); break;
            case Expression.Single single: Value(single.Of); break;
            case Expression.Binary { Operator: "or", Left: Expression.Binary { Operator: "and" } choice } either: Choose(choice.Left, choice.Right, either.Right); break;
            case Expression.Binary { Operator: "and" or "or" } either: Either(either); break;
            case Expression.Binary { Operator: ".." } text: Join(text); break;
            case var number when IsNumber(number):
                Number(number);
                Emit("OfNumber");
                break;
            default:
                Truth(expression);
                Emit("OfBoolean");
                break;
        }
    }

    void Constant(LuaValue value)
    {
        if (value.IsNil)
        {
            Emit("Nil");
        }
        else if (value.IsNumber)
        {
            il.Emit(OpCodes.Ldc_R8, value.Number);
            Emit("OfNumber");
        }
        else if (value.Text is { } text)
        {
            il.Emit(OpCodes.Ldstr, text);
            Emit("OfText");
        }
        else
        {
            il.Emit(value.Boolean ? OpCodes.Ldc_I4_1 : OpCodes.Ldc_I4_0);
            Emit("OfBoolean");
        }
    }

    // The first of both that decides.
    void Either(Expression.Binary either)
    {
        var end = il.DefineLabel();
        Value(either.Left);
        il.Emit(OpCodes.Dup);
        Emit("IsTrue");
        il.Emit(either.Operator == "or" ? OpCodes.Brtrue : OpCodes.Brfalse, end);
        il.Emit(OpCodes.Pop);
        Value(either.Right);
        il.MarkLabel(end);
    }

    // `condition and one or other`
    void Choose(Expression condition, Expression one, Expression other)
    {
        Label otherwise = il.DefineLabel(), end = il.DefineLabel();
        Branch(condition, otherwise, false);
        Value(one);
        il.Emit(OpCodes.Dup);
        Emit("IsTrue");
        il.Emit(OpCodes.Brtrue, end);
        il.Emit(OpCodes.Pop);
        il.MarkLabel(otherwise);
        Value(other);
        il.MarkLabel(end);
    }

    void Join(Expression.Binary text)
    {
        var parts = new List<Expression> { text.Left };
        var last = text.Right;
        for (; last is Expression.Binary { Operator: ".." } more; last = more.Right) parts.Add(more.Left);
        parts.Add(last);
        Array(typeof(string), [.. parts], part =>
        {
            Value(part);
            Emit("ToText", text.Line);
        });
        Emit("Join");
        Emit("OfText");
    }

    static bool IsNumber(Expression expression) => expression switch
    {
        Expression.Constant constant => constant.Value.IsNumber,
        Expression.Unary unary => unary.Operator is "-" or "#",
        Expression.Binary binary => binary.Operator is "+" or "-" or "*" or "/" or "//" or "%" or "^",
        Expression.Single single => IsNumber(single.Of),
        _ => false,
    };

    /// Leaves a plain number on the stack.
    void Number(Expression expression)
    {
        switch (expression)
        {
            case Expression.Constant { Value.IsNumber: true } constant: il.Emit(OpCodes.Ldc_R8, constant.Value.Number); break;
            case Expression.Single single when IsNumber(single): Number(single.Of); break;
            case Expression.Unary { Operator: "-" } negative:
                Number(negative.Operand);
                il.Emit(OpCodes.Neg);
                break;
            case Expression.Unary { Operator: "#" } length:
                Value(length.Operand);
                Emit("Length", length.Line);
                break;
            case Expression.Binary binary when IsNumber(binary):
                Number(binary.Left);
                Number(binary.Right);
                Calculate(binary.Operator);
                break;
            default:
                Value(expression);
                Emit("ToNumber", expression.Line);
                break;
        }
    }

    void Calculate(string sign)
    {
        switch (sign)
        {
            case "+": il.Emit(OpCodes.Add); break;
            case "-": il.Emit(OpCodes.Sub); break;
            case "*": il.Emit(OpCodes.Mul); break;
            case "/": il.Emit(OpCodes.Div); break;
            case "//": Emit("DivideWhole"); break;
            case "%": Emit("Modulo"); break;
            case "^": Emit("Power"); break;
        }
    }

    /// Leaves a plain truth value on the stack.
    void Truth(Expression expression)
    {
        switch (expression)
        {
            case Expression.Unary { Operator: "not" } not:
                Truth(not.Operand);
                Negate();
                break;
            case Expression.Binary { Operator: "==" or "~=" } equality:
                Equal(equality.Left, equality.Right);
                if (equality.Operator == "~=") Negate();
                break;
            case Expression.Binary { Operator: "<" or ">" or "<=" or ">=" } comparison: Compare(comparison); break;
            default:
                Value(expression);
                Emit("IsTrue");
                break;
        }
    }

    void Negate()
    {
        il.Emit(OpCodes.Ldc_I4_0);
        il.Emit(OpCodes.Ceq);
    }

    void Equal(Expression left, Expression right)
    {
        Value(left);
        switch ((right as Expression.Constant)?.Value)
        {
            case { IsNil: true }: Emit("IsNil"); break;
            case { IsNumber: true } number:
                il.Emit(OpCodes.Ldc_R8, number.Number);
                Emit("IsNumber");
                break;
            case { Text: { } text }:
                il.Emit(OpCodes.Ldstr, text);
                Emit("IsText");
                break;
            default:
                Value(right);
                Emit("AreEqual");
                break;
        }
    }

    void Compare(Expression.Binary comparison)
    {
        var (sign, left, right) = (comparison.Operator, comparison.Left, comparison.Right);
        if (!IsNumber(left) && !IsNumber(right))
        {
            Value(left);
            Value(right);
            Emit(sign switch { "<" => "IsLess", ">" => "IsMore", "<=" => "IsAtMost", _ => "IsAtLeast" }, comparison.Line);
            return;
        }
        Number(left);
        Number(right);
        switch (sign)
        {
            case "<": il.Emit(OpCodes.Clt); break;
            case ">": il.Emit(OpCodes.Cgt); break;
            default: // also with a NaN, which is in no order
                il.Emit(sign == "<=" ? OpCodes.Cgt_Un : OpCodes.Clt_Un);
                Negate();
                break;
        }
    }

    void Branch(Expression condition, Label target, bool when)
    {
        switch (condition)
        {
            case Expression.Unary { Operator: "not" } not: Branch(not.Operand, target, !when); break;
            case Expression.Single single: Branch(single.Of, target, when); break;
            case Expression.Binary { Operator: "and" or "or" } both when both.Operator == "or" == when:
                Branch(both.Left, target, when);
                Branch(both.Right, target, when);
                break;
            case Expression.Binary { Operator: "and" or "or" } both:
                var stay = il.DefineLabel();
                Branch(both.Left, stay, !when);
                Branch(both.Right, target, when);
                il.MarkLabel(stay);
                break;
            default:
                Truth(condition);
                il.Emit(when ? OpCodes.Brtrue : OpCodes.Brfalse, target);
                break;
        }
    }

    void Table(Expression.Table table)
    {
        var names = new List<string>();
        var fields = new List<Expression>();
        var later = new List<(Expression Key, Expression Value)>(); // keys that are worked out
        foreach (var (key, value) in table.Entries.Where(entry => entry.Key != null))
        {
            if (key is not Expression.Constant { Value.Text: { } name } || name == LuaTable.Index || names.Contains(name))
            {
                later.Add((key!, value));
                continue;
            }
            names.Add(name);
            fields.Add(value);
        }
        shapes.Add(names.Aggregate(Shape.Empty, (shape, name) => shape.With(name)));
        int shape = shapes.Count - 1;
        Values([.. fields], isOpen: false);
        Values([.. table.Entries.Where(entry => entry.Key == null).Select(entry => entry.Value)], table.Entries is [.., { Key: null, Value.IsOpen: true }]);
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, shape);
        Emit("NewTable");
        foreach (var (key, value) in later)
        {
            il.Emit(OpCodes.Dup);
            Value(key);
            Value(value);
            Emit("SetIndex", key.Line);
        }
    }

    void Close(Expression.Function function)
    {
        Array(typeof(LuaValue), [.. body.Inner[function.Inner].Captured], variable =>
        {
            if (!variable.IsShared)
            {
                Get(variable);
                return;
            }
            Cell(variable);
            Emit("OfCell");
        });
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, function.Inner);
        Emit("Close");
    }

    // Calls. The function is on the stack, and `before` arguments.

    void Call(Expression[] arguments, int before, int line)
    {
        if (before + arguments.Length < Codes.Length)
        {
            foreach (var argument in arguments) Value(argument);
            Call(before + arguments.Length, line, arguments.Length > 0 && arguments[^1].IsOpen);
            return;
        }
        Values(arguments, arguments[^1].IsOpen);
        if (before > 0) Emit("Prepend");
        Emit("CallMany", line);
    }

    void Call(int count, int line, bool isOpen)
    {
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        il.Emit(isOpen ? OpCodes.Ldc_I4_1 : OpCodes.Ldc_I4_0);
        il.Emit(OpCodes.Call, Calls[count]);
    }

    /// An array of all. When it is open, the last one gives every result that it has.
    void Values(Expression[] values, bool isOpen)
    {
        if (values.Length == 0)
        {
            Emit("NoValues");
            return;
        }
        Array(typeof(LuaValue), isOpen ? values[..^1] : values, Value);
        if (!isOpen) return;
        Value(values[^1]);
        EmitWithSelf("Extend");
    }

    void Array<T>(Type type, T[] items, Action<T> value)
    {
        il.Emit(OpCodes.Ldc_I4, items.Length);
        il.Emit(OpCodes.Newarr, type);
        for (int n = 0; n < items.Length; n++)
        {
            il.Emit(OpCodes.Dup);
            il.Emit(OpCodes.Ldc_I4, n);
            value(items[n]);
            il.Emit(OpCodes.Stelem, type);
        }
    }

    void Result(int n)
    {
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, n);
        Emit("Result");
    }

    // Variables and fields

    void Declare(Variable variable, Action value)
    {
        value();
        if (variable.IsShared) il.Emit(OpCodes.Newobj, typeof(Cell).GetConstructors()[0]);
        if (!locals.TryGetValue(variable, out var local)) locals[variable] = local = il.DeclareLocal(variable.IsShared ? typeof(Cell) : typeof(LuaValue));
        il.Emit(OpCodes.Stloc, local);
    }

    void Get(Variable variable)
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
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Ldfld, Captured);
            il.Emit(OpCodes.Ldc_I4, body.Captured.IndexOf(variable));
            il.Emit(OpCodes.Ldelem, typeof(LuaValue));
        }
    }

    void Set(Variable variable, Action value)
    {
        if (variable.IsShared) Cell(variable);
        value();
        if (variable.IsShared) il.Emit(OpCodes.Stfld, CellValue);
        else if (locals.TryGetValue(variable, out var local)) il.Emit(OpCodes.Stloc, local);
        else il.Emit(OpCodes.Starg, arguments[variable]);
    }

    void Cell(Variable variable)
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

    void Get(int line, string name, Action of)
    {
        Site(name);
        of();
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        il.Emit(OpCodes.Call, GetField);
    }

    void Set(int line, string name, Action of, Action value)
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
        fields.Add(name);
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, fields.Count - 1);
        Emit("Site");
    }

    void Emit(string instruction) => il.Emit(OpCodes.Call, Instruction[instruction]);

    void EmitWithSelf(string instruction)
    {
        il.Emit(OpCodes.Ldarg_0);
        Emit(instruction);
    }

    /// With what an error needs to name its place.
    void Emit(string instruction, int line)
    {
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, line);
        Emit(instruction);
    }

    static FieldInfo Field(Type type, string name) => type.GetField(name, BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.Instance)!;
}
