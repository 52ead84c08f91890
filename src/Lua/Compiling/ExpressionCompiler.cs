/*
 * Turns the expressions of one function into stack code, in several forms: Value leaves a
 * LuaValue, Number a plain double and Truth a plain 0 or 1, while Branch leaves nothing and jumps.
 * The forms call one another, so that a sum within a sum needn't be packed into a LuaValue and
 * unpacked again. Code is emitted in the order in which it will run, and helpers such as Call rely
 * on what already lies on the stack. Shapes gets one entry for each table constructor, whose index
 * is written into the code, so its order must not change.
 */
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Quorvin.Lua.Syntax;

namespace Quorvin.Lua.Compiling;

/// Translates expressions. Each leaves its value on the stack.
sealed class ExpressionCompiler(FunctionBody body, CodeWriter code, ILGenerator il)
{
    /// Of the tables that it makes.
    public List<Shape> Shapes { get; } = [];

    public void Value(Expression expression)
    {
        // Nested expressions recurse through here. With too little stack left this throws an
        // exception that can be caught, whereas a real overflow would end the process.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        switch (expression)
        {
            case Expression.Constant constant: Constant(constant.Value); break;
            case Expression.Rest:
                code.GetRest();
                code.EmitWithSelf("Spread");
                break;
            case Expression.Local local: code.Get(local.Variable); break;
            case Expression.Global global: code.Get(global.Line, global.Name, () => code.EmitWithSelf("Globals")); break;
            // A key that is known as text while compiling goes through a field site. This case
            // must stay before the general one, which would match as well.
            case Expression.Index { Key: Expression.Constant { Value.Text: { } name } } index: code.Get(index.Line, name, () => Value(index.Of)); break;
            case Expression.Index index:
                Value(index.Of);
                Value(index.Key);
                code.Emit("GetIndex", index.Line);
                break;
            case Expression.Call call:
                Value(call.Called);
                Call(call.Arguments, 0, call.Line);
                break;
            case Expression.MethodCall call:
                // The receiver is needed for the lookup and again as the first argument, but
                // `f():m()` may call f only once.
                var of = Keep(call.Of);
                code.Get(call.Line, call.Name, () => Value(of));
                Value(of);
                Call(call.Arguments, 1, call.Line);
                break;
            case Expression.Function function: Close(function); break;
            case Expression.Table table: Table(table); break;
            case Expression.Single single: Value(single.Of); break;
            // Must stand before the next case, which matches every `or` and would work out the
            // `and` as a value first.
            case Expression.Binary { Operator: "or", Left: Expression.Binary { Operator: "and" } choice } either: Choose(choice.Left, choice.Right,
                either.Right); break;
            case Expression.Binary { Operator: "and" or "or" } either: Either(either); break;
            case Expression.Binary { Operator: ".." } text: Join(text); break;
            case var number when IsNumber(number):
                Number(number);
                code.Emit("OfNumber");
                break;
            // What is left gives a boolean. A new operator needs a case here or in Truth, because
            // Truth hands whatever it doesn't know back to Value, and the two would call each
            // other without end.
            default:
                Truth(expression);
                code.Emit("OfBoolean");
                break;
        }
    }

    void Constant(LuaValue value)
    {
        if (value.IsNil)
        {
            code.Emit("Nil");
        }
        else if (value.IsNumber)
        {
            il.Emit(OpCodes.Ldc_R8, value.Number);
            code.Emit("OfNumber");
        }
        else if (value.Text is { } text)
        {
            il.Emit(OpCodes.Ldstr, text);
            code.Emit("OfText");
        }
        else
        {
            il.Emit(value.Boolean ? OpCodes.Ldc_I4_1 : OpCodes.Ldc_I4_0);
            code.Emit("OfBoolean");
        }
    }

    // The first of both that decides.
    void Either(Expression.Binary either)
    {
        var end = il.DefineLabel();
        Value(either.Left);
        // One copy is tested and the other remains as the result if the left side decides. `nil or
        // 5` pops the nil and gives 5, while `false and x` jumps with the false still on the stack
        // and doesn't run x.
        il.Emit(OpCodes.Dup);
        code.Emit("IsTrue");
        il.Emit(either.Operator == "or" ? OpCodes.Brtrue : OpCodes.Brfalse, end);
        il.Emit(OpCodes.Pop);
        Value(either.Right);
        il.MarkLabel(end);
    }

    // `condition and one or other`
    void Choose(Expression condition, Expression one, Expression other)
    {
        Label otherwise = il.DefineLabel(), end = il.DefineLabel();
        // The condition's own value is never the result, so a jump is enough and nothing is left
        // on the stack. The other way to `otherwise` pops a `one` that is nil or false, so both
        // arrive with the same depth, as .NET requires. `true and false or 3` thus gives 3.
        Branch(condition, otherwise, when: false);
        Value(one);
        il.Emit(OpCodes.Dup);
        code.Emit("IsTrue");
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
        // Follows the right side, where a chain continues: `a .. (b .. c)` as a tree becomes the
        // parts a, b and c, and a single Join. This avoids a text for every step in between.
        for (; last is Expression.Binary { Operator: ".." } more; last = more.Right) parts.Add(more.Left);
        parts.Add(last);
        code.Array(typeof(string), [.. parts], part =>
        {
            // A part is checked as soon as it is worked out, before the next one runs. Errors name
            // the line of the outermost operator.
            Value(part);
            code.Emit("ToText", text.Line);
        });
        code.Emit("Join", text.Line);
        code.Emit("OfText");
    }

    /// <summary>
    /// True only if the expression is certain to give a number whenever it ends without an error. A
    /// variable or a call gives false, whatever it may hold at run time.
    /// </summary>
    static bool IsNumber(Expression expression) => expression switch
    {
        Expression.Constant constant => constant.Value.IsNumber,
        Expression.Unary unary => unary.Operator is "-" or "#",
        Expression.Binary binary => binary.Operator is "+" or "-" or "*" or "/" or "//" or "%" or "^",
        Expression.Single single => IsNumber(single.Of),
        _ => false,
    };

    /// Leaves a plain number on the stack.
    public void Number(Expression expression)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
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
                code.Emit("Length", length.Line);
                break;
            // Both sides stay plain doubles, so `2 * x + 1` checks only x and packs nothing in
            // between. Comparisons and `and` or `or` don't match and take the default.
            case Expression.Binary binary when IsNumber(binary):
                Number(binary.Left);
                Number(binary.Right);
                Calculate(binary.Operator);
                break;
            // The type shows only at run time, so ToNumber checks it, and its error names the line
            // of this operand.
            default:
                Value(expression);
                code.Emit("ToNumber", expression.Line);
                break;
        }
    }

    /// <summary>
    /// Takes two doubles from the stack and leaves one. An operator that IsNumber accepts for a
    /// Binary needs its case here, or both operands would remain.
    /// </summary>
    void Calculate(string sign)
    {
        switch (sign)
        {
            case "+": il.Emit(OpCodes.Add); break;
            case "-": il.Emit(OpCodes.Sub); break;
            case "*": il.Emit(OpCodes.Mul); break;
            case "/": il.Emit(OpCodes.Div); break;
            case "//": code.Emit("DivideWhole"); break;
            case "%": code.Emit("Modulo"); break;
            case "^": code.Emit("Power"); break;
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
                code.Emit("IsTrue");
                break;
        }
    }

    /// <summary>
    /// Comparing with 0 swaps 0 and 1. The value on the stack must be one of these two.
    /// </summary>
    void Negate()
    {
        il.Emit(OpCodes.Ldc_I4_0);
        il.Emit(OpCodes.Ceq);
    }

    void Equal(Expression left, Expression right)
    {
        Value(left);
        // A nil, number or text constant on the right needs no LuaValue of its own. Booleans, and
        // constants on the left as in `nil == x`, take the general way.
        switch ((right as Expression.Constant)?.Value)
        {
            case { IsNil: true }: code.Emit("IsNil"); break;
            case { IsNumber: true } number:
                il.Emit(OpCodes.Ldc_R8, number.Number);
                code.Emit("IsNumber");
                break;
            case { Text: { } text }:
                il.Emit(OpCodes.Ldstr, text);
                code.Emit("IsText");
                break;
            default:
                Value(right);
                code.Emit("AreEqual");
                break;
        }
    }

    void Compare(Expression.Binary comparison)
    {
        var (sign, left, right) = (comparison.Operator, comparison.Left, comparison.Right);
        // One side that is surely a number is enough to compare as numbers: in `x < 10`, a text in
        // x fails in ToNumber. If neither is, both might be texts, which only the instruction can
        // find out.
        if (!IsNumber(left) && !IsNumber(right))
        {
            Value(left);
            Value(right);
            code.Emit(sign switch { "<" => "IsLess", ">" => "IsMore", "<=" => "IsAtMost", _ => "IsAtLeast" }, comparison.Line);
            return;
        }
        Number(left);
        Number(right);
        switch (sign)
        {
            case "<": il.Emit(OpCodes.Clt); break;
            case ">": il.Emit(OpCodes.Cgt); break;
            default: // also with a NaN, which is in no order
                // No opcode leaves the result of <=, so > is negated. The _Un form gives 1 if a
                // side is NaN, which Negate turns into false; a plain Cgt would make `NaN <= 1`
                // true.
                il.Emit(sign == "<=" ? OpCodes.Cgt_Un : OpCodes.Clt_Un);
                Negate();
                break;
        }
    }

    /// <summary>
    /// Jumps to `target` if the truth of the condition equals `when`, and otherwise runs on into
    /// the code that follows. Nothing stays on the stack either way.
    /// </summary>
    public void Branch(Expression condition, Label target, bool when)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        switch (condition)
        {
            case Expression.Unary { Operator: "not" } not: Branch(not.Operand, target, !when); break;
            case Expression.Single single: Branch(single.Of, target, when); break;
            // Either side alone can cause the jump: a true side of `or` when jumping on true, or a
            // false side of `and` when jumping on false.
            case Expression.Binary { Operator: "and" or "or" } both when both.Operator == "or" == when:
                Branch(both.Left, target, when);
                Branch(both.Right, target, when);
                break;
            case Expression.Binary { Operator: "and" or "or" } both:
                // Here the left side can only rule the jump out. For `a and b` with `when` true, a
                // false a skips to `stay` without running b, and otherwise b decides.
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
        // Without the step below, `{f(), x = g()}` would call g first. Keep returns constants
        // unchanged, so field names are still recognised afterwards. The last entry is left alone,
        // because keeping an open one would lose its further results.
        var entries = table.Entries;
        // Fields come first, then the list, then other keys. A mixture is worked out before, in the order in which it stands.
        if (entries.DistinctBy(entry => entry.Key == null ? 0 : FieldName(entry.Key) == null ? 1 : 2).Count() > 1)
            entries = [.. entries[..^1].Select(entry => (entry.Key == null ? null : Keep(entry.Key), Keep(entry.Value))), entries[^1]];
        var shape = Shape.Empty;
        var fields = new List<Expression>();
        var others = new List<(Expression Key, Expression Value)>();
        foreach (var (key, value) in entries.Where(entry => entry.Key != null))
        {
            // A name joins the shape if it is new and the shape can take it, and its value gets
            // the same position in `fields`. A repeated name is set after the table is made, so
            // `{x = 1, x = 2}` ends with 2.
            if (FieldName(key!) is { } name && shape.Find(name) < 0 && shape.With(name) is { } longer)
            {
                shape = longer;
                fields.Add(value);
            }
            else
            {
                others.Add((key!, value));
            }
        }
        Shapes.Add(shape);
        // Taken before the values are translated, because tables inside them add shapes of their
        // own.
        int place = Shapes.Count - 1;
        Values([.. fields], isOpen: false);
        // Only a list item at the very end spreads its results. In `{f(), x = 1}` f gives one
        // value.
        Values([.. entries.Where(entry => entry.Key == null).Select(entry => entry.Value)], entries is [.., { Key: null, Value.IsOpen: true }]);
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, place);
        code.Emit("NewTable");
        foreach (var (key, value) in others)
        {
            // SetIndex uses up the table, so it gets a copy and the table itself remains as the
            // result.
            il.Emit(OpCodes.Dup);
            Value(key);
            Value(value);
            code.Emit("SetIndex", key.Line);
        }
    }

    /// <summary>
    /// A key equal to LuaTable.Index counts as no field name, so it is set through SetIndex and
    /// stays out of the shape.
    /// </summary>
    static string? FieldName(Expression key) => key is Expression.Constant { Value.Text: { } name } && name != LuaTable.Index ? name : null;

    void Close(Expression.Function function)
    {
        // The order is that of the inner function's own Captured list, by whose index its code
        // will read. A shared variable is passed as its cell, so both functions see later writes;
        // others are copied as values.
        code.Array(typeof(LuaValue), [.. body.Inner[function.Inner].Captured], variable =>
        {
            if (!variable.IsShared)
            {
                code.Get(variable);
                return;
            }
            code.Cell(variable);
            code.Emit("OfCell");
        });
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldc_I4, function.Inner);
        code.Emit("Close");
    }

    // Calls. The function is on the stack, and `before` arguments.

    void Call(Expression[] arguments, int before, int line)
    {
        // `before` is 0 or 1, so whatever goes past this has at least six arguments and the last
        // one exists. A method call with six counts as seven: they go into an array and Prepend
        // puts the receiver in front.
        if (before + arguments.Length <= CodeWriter.MostArguments)
        {
            foreach (var argument in arguments) Value(argument);
            code.Call(before + arguments.Length, line, arguments.Length > 0 && arguments[^1].IsOpen);
            return;
        }
        Values(arguments, arguments[^1].IsOpen);
        if (before > 0) code.Emit("Prepend");
        code.Emit("CallMany", line);
    }

    /// For what is needed twice but must be worked out once.
    public Expression Keep(Expression expression)
    {
        // A constant can simply be repeated. Even a plain variable is copied, since code that runs
        // before the second use may change it.
        if (expression is Expression.Constant) return expression;
        var kept = new Variable("");
        code.Declare(kept, () => Value(expression));
        return new Expression.Local(expression.Line, kept);
    }

    /// An array of all. When it is open, the last one gives every result that it has.
    public void Values(Expression[] values, bool isOpen)
    {
        if (values.Length == 0)
        {
            code.Emit("NoValues");
            return;
        }
        code.Array(typeof(LuaValue), isOpen ? values[..^1] : values, Value);
        if (!isOpen) return;
        // Has to run directly before Extend, which takes the further results from the machine,
        // where another call could replace them.
        Value(values[^1]);
        code.EmitWithSelf("Extend");
    }
}
