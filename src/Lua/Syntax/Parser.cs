/*
 * Builds the syntax tree of a chunk by recursive descent: statements read expressions, and a
 * function in either gets a FunctionBody and a Scope of its own until its `end`. Names are
 * resolved while reading. One that is found in the scopes becomes a Local, another a Global, and
 * the shared Variable objects collect whether they are captured or changed. The order of steps
 * therefore matters, as a name has its meaning from the moment its variable is shown. A parser
 * reads one chunk, and the first error ends it with an exception.
 */
using System.Runtime.CompilerServices;

namespace Quorvin.Lua.Syntax;

/// Reads a script into statements, and finds out which variable each name means.
sealed class Parser
{
    // From weakest to strongest, `^` and `..` to the right.
    static readonly Dictionary<string, (int Left, int Right)> Strength = new()
    {
        ["or"] = (1, 1), ["and"] = (2, 2), ["<"] = (3, 3), [">"] = (3, 3), ["<="] = (3, 3), [">="] = (3, 3), ["~="] = (3, 3), ["=="] = (3, 3),
        [".."] = (5, 4), ["+"] = (6, 6), ["-"] = (6, 6), ["*"] = (7, 7), ["/"] = (7, 7), ["//"] = (7, 7), ["%"] = (7, 7), ["^"] = (10, 9),
    };
    /// <summary>
    /// OfUnary lies between `*` with 7 and `^` with 10, so `-a * b` is (-a) * b, but `-a ^ b` is
    /// -(a ^ b). Deepest bounds the recursion, which could otherwise run out of stack.
    /// </summary>
    const int OfUnary = 8, Deepest = 200, MostVariables = 200; // in a function at the same time

    readonly string chunk;
    readonly Lexer lexer;
    /// <summary>
    /// The second one is needed in Table, to tell `{x = 1}` from `{x}`.
    /// </summary>
    Token token, ahead;
    Scope scope;
    int depth;

    public Parser(string chunk, string text)
    {
        (this.chunk, lexer, scope) = (chunk, new(chunk, text), new(new(chunk, 0) { IsVariadic = true }, null));
        (token, ahead) = (lexer.Next(), lexer.Next());
    }

    public FunctionBody ReadChunk()
    {
        scope.Body.Statements = Block();
        if (token.Kind != TokenKind.End) throw Unexpected();
        return scope.Body;
    }

    Statement[] Block(params Variable[] variables)
    {
        // What is shown from here on is hidden again after the block, by cutting the list back to
        // this length.
        int visible = scope.Visible.Count;
        Show(variables);
        var statements = Statements();
        scope.Visible.RemoveRange(visible, scope.Visible.Count - visible);
        return statements;
    }

    /// <summary>
    /// Leaves its variables visible, unlike Block, because the condition of a `repeat` still needs
    /// them. The closing word is left to the caller.
    /// </summary>
    Statement[] Statements()
    {
        if (++depth > Deepest) throw lexer.Error("This is nested too deeply", token.Line);
        var list = new List<Statement>();
        while (token.Kind != TokenKind.End && !Is("end", "else", "elseif", "until"))
        {
            if (Skip(";")) continue;
            var statement = ReadStatement();
            list.Add(statement);
            // A `return` has to be last: anything behind it is no closing word, so the caller
            // fails on it.
            if (statement is not Statement.Return) continue;
            Skip(";");
            break;
        }
        depth--;
        return [.. list];
    }

    /// <summary>
    /// Each function has its own list, so the variables of outer functions don't count towards the
    /// limit.
    /// </summary>
    void Show(params ReadOnlySpan<Variable> variables)
    {
        scope.Visible.AddRange(variables);
        if (scope.Visible.Count > MostVariables) throw lexer.Error("These are too many variables", token.Line);
    }

    Statement ReadStatement()
    {
        int line = token.Line;
        if (Skip("local")) return Skip("function") ? LocalFunction(line) : Local(line);
        if (Skip("if")) return If(line);
        if (Skip("for")) return For(line);
        if (Skip("return")) return new Statement.Return(line, Is("end", "else", "elseif", "until", ";") || token.Kind == TokenKind.End ? [] : Expressions());
        if (Skip("function")) return NamedFunction(line);
        if (Skip("do")) return new Statement.Do(line, BlockToEnd());
        if (Skip("while"))
        {
            var condition = ReadExpression();
            Take("do");
            // Counted per function, so a `break` in a function inside this loop doesn't find the
            // loop.
            scope.Loops++;
            var body = BlockToEnd();
            scope.Loops--;
            return new Statement.While(line, condition, body);
        }
        if (Skip("repeat")) return Repeat(line);
        if (Skip("break")) return scope.Loops > 0 ? new Statement.Break(line) : throw lexer.Error("Nothing to break here", line);
        return CallOrAssignment(line);
    }

    Statement Local(int line)
    {
        var names = new List<Variable>();
        do names.Add(new(Name())); while (Skip(","));
        // Read before the names are shown: in `local x = x` the right one is an outer x.
        var values = Skip("=") ? Expressions() : [];
        Show([.. names]);
        return new Statement.Local(line, [.. names], values);
    }

    Statement LocalFunction(int line)
    {
        var variable = new Variable(Name());
        // Shown before the body is read, so that the function can call itself.
        Show(variable);
        var function = Function(line);
        // At this point just the body can have captured it, so a capture further down doesn't mark
        // the variable as changed.
        variable.IsChanged = variable.IsCaptured; // by itself, before it has its value
        return new Statement.LocalFunction(line, variable, function);
    }

    Statement NamedFunction(int line)
    {
        var target = Variable(Name(), line);
        while (Is(".", ":"))
        {
            // A colon ends the name: `function a.b:c(d)` assigns to a.b.c a function with the
            // parameters self and d.
            bool isMethod = Is(":");
            Advance();
            target = new Expression.Index(line, target, new Expression.Constant(line, Name()));
            if (isMethod) return new Statement.Assignment(line, [target], [Function(line, new Variable("self"))]);
        }
        return new Statement.Assignment(line, [Changed(target)], [Function(line)]);
    }

    Statement If(int line)
    {
        // An `elseif` recurses without adding to depth, so a long chain is stopped by this check
        // of the stack and not by Deepest.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var condition = ReadExpression();
        Take("then");
        var then = Block();
        int next = token.Line;
        // Becomes an `if` alone in the else branch, and the innermost one takes the single `end`
        // of the chain.
        if (Skip("elseif")) return new Statement.If(line, condition, then, [If(next)]);
        return new Statement.If(line, condition, then, Skip("else") ? BlockToEnd() : End());
    }

    Statement For(int line)
    {
        var names = new List<Variable>();
        do names.Add(new(Name())); while (Skip(","));
        if (names.Count == 1 && Skip("="))
        {
            var from = ReadExpression();
            Take(",");
            var to = ReadExpression();
            var step = Skip(",") ? ReadExpression() : null;
            // The limits are already read when LoopBody shows the name, so `for i = i, 9` starts
            // from an outer i.
            return new Statement.CountingLoop(line, names[0], from, to, step, LoopBody(names));
        }
        Take("in");
        var values = Expressions();
        return new Statement.Loop(line, [.. names], values, LoopBody(names));
    }

    Statement[] LoopBody(List<Variable> variables)
    {
        Take("do");
        scope.Loops++;
        var body = Block([.. variables]);
        scope.Loops--;
        Take("end");
        return body;
    }

    Statement Repeat(int line)
    {
        int visible = scope.Visible.Count;
        scope.Loops++;
        var body = Statements();
        scope.Loops--;
        Take("until");
        var until = ReadExpression(); // sees the variables of the body
        scope.Visible.RemoveRange(visible, scope.Visible.Count - visible);
        return new Statement.Repeat(line, body, until);
    }

    Statement CallOrAssignment(int line)
    {
        var first = Suffixed();
        if (first is Expression.Call or Expression.MethodCall) return new Statement.Call(line, first);
        var targets = new List<Expression> { Changed(first) };
        while (Skip(",")) targets.Add(Changed(Suffixed()));
        Take("=");
        return new Statement.Assignment(line, [.. targets], Expressions());
    }

    Expression Changed(Expression target)
    {
        // All uses share the Variable, so Local expressions and captures that were read earlier
        // learn of the change too.
        if (target is Expression.Local local) local.Variable.IsChanged = true;
        return target is Expression.Local or Expression.Global or Expression.Index ? target : throw lexer.Error("This can't be assigned to", target.Line);
    }

    Statement[] BlockToEnd()
    {
        var block = Block();
        Take("end");
        return block;
    }

    Statement[] End()
    {
        Take("end");
        return [];
    }

    Expression[] Expressions()
    {
        var list = new List<Expression>();
        do list.Add(ReadExpression()); while (Skip(","));
        return [.. list];
    }

    /// <summary>
    /// Takes operators that bind more strongly than the given strength. In `1 + 2 * 3` the right
    /// side of `+` is read with 6, and `*` with 7 goes into it. In `1 - 2 - 3` the second `-` has
    /// 6, which isn't more than 6, so 1 - 2 is complete first. In `a .. b .. c` the right side is
    /// read with 4, and the second `..` with 5 goes into it.
    /// </summary>
    Expression ReadExpression(int strength = 0)
    {
        if (++depth > Deepest) throw lexer.Error("This is nested too deeply", token.Line);
        int line = token.Line;
        var left = Is("not", "-", "#") ? Unary(line) : Simple();
        while (token.Kind == TokenKind.Sign && Strength.TryGetValue(token.Text, out var sides) && sides.Left > strength)
        {
            (string sign, line) = (token.Text, token.Line);
            Advance();
            left = new Expression.Binary(line, sign, left, ReadExpression(sides.Right));
        }
        depth--;
        return left;
    }

    Expression Unary(int line)
    {
        string sign = token.Text;
        Advance();
        var operand = ReadExpression(OfUnary);
        // `-5` becomes a constant. `-x` and `-2 ^ 2` stay a Unary, as their operand is no
        // constant.
        return sign == "-" && operand is Expression.Constant { Value: { IsNumber: true } number }
            ? new Expression.Constant(line, -number.Number) : new Expression.Unary(line, sign, operand);
    }

    Expression Simple()
    {
        var (kind, text, line, value) = token;
        if (kind == TokenKind.Constant || Is("nil", "true", "false"))
        {
            Advance();
            return new Expression.Constant(line, kind == TokenKind.Constant ? value : text == "nil" ? LuaValue.Nil : text == "true");
        }
        if (Skip("function")) return Function(line);
        if (Skip("...")) return scope.Body.IsVariadic ? new Expression.Rest(line) : throw lexer.Error("This function has no further arguments", line);
        return Is("{") ? Table() : Suffixed();
    }

    Expression Suffixed()
    {
        int line = token.Line;
        Expression of;
        if (Skip("("))
        {
            // Single cuts several results to one. It also keeps `(a) = 1` from being an assignment
            // and `(f())` from being a statement.
            of = new Expression.Single(line, ReadExpression());
            Take(")");
        }
        else
        {
            of = Variable(Name(), line);
        }
        while (true)
        {
            line = token.Line;
            if (Skip("."))
            {
                of = new Expression.Index(line, of, new Expression.Constant(line, Name()));
            }
            else if (Skip("["))
            {
                of = new Expression.Index(line, of, ReadExpression());
                Take("]");
            }
            else if (Skip(":"))
            {
                string name = Name();
                of = new Expression.MethodCall(line, of, name, Arguments());
            }
            else if (Is("(", "{") || token is { Kind: TokenKind.Constant, Value.Text: not null })
            {
                // A text or a table needs no parentheses, as in `f "x"`. Line breaks don't matter:
                // a `(` at the start of the next line still calls what came before.
                of = new Expression.Call(line, of, Arguments());
            }
            else
            {
                return of;
            }
        }
    }

    Expression[] Arguments()
    {
        // Simple stops behind the table, so `f{1}.x` is the field x of what the call returns, not
        // of the table.
        if (!Is("(")) return [Simple()]; // a text or a table
        Advance();
        if (Skip(")")) return [];
        var arguments = Expressions();
        Take(")");
        return arguments;
    }

    Expression.Table Table()
    {
        int line = token.Line;
        var entries = new List<(Expression?, Expression)>();
        Take("{");
        while (!Skip("}"))
        {
            Expression? key = null;
            if (Skip("["))
            {
                key = ReadExpression();
                Take("]");
                Take("=");
            }
            else if (token.Kind == TokenKind.Name && ahead is { Kind: TokenKind.Sign, Text: "=" })
            {
                key = new Expression.Constant(token.Line, Name());
                Take("=");
            }
            entries.Add((key, ReadExpression()));
            // A comma or semicolon may also stand behind the last entry: the loop then meets `}`
            // at its head.
            if (Skip(",") || Skip(";")) continue;
            Take("}");
            break;
        }
        return new(line, [.. entries]);
    }

    Expression.Function Function(int line, params Variable[] first)
    {
        var body = new FunctionBody(chunk, line);
        body.Parameters.AddRange(first);
        Take("(");
        while (!Skip(")"))
        {
            if (Skip("...")) body.IsVariadic = true;
            else body.Parameters.Add(new(Name()));
            if (body.IsVariadic || !Skip(","))
            {
                Take(")");
                break;
            }
        }
        var outer = scope;
        outer.Body.Inner.Add(body);
        scope = new(body, outer);
        body.Statements = Block([.. body.Parameters]);
        scope = outer;
        Take("end");
        // Functions inside the body went into its own Inner, so this one is still the last in the
        // outer list.
        return new(line, outer.Body.Inner.Count - 1);
    }

    Expression Variable(string name, int line) => scope.Find(name) is { } variable ? new Expression.Local(line, variable) : new Expression.Global(line, name);

    string Name()
    {
        string name = token.Text;
        if (token.Kind != TokenKind.Name) throw Unexpected();
        Advance();
        return name;
    }

    /// <summary>
    /// The kind is checked too, as the text constant "end" has the same Text as the keyword.
    /// </summary>
    bool Is(params ReadOnlySpan<string> signs) => token.Kind == TokenKind.Sign && signs.Contains(token.Text);

    bool Skip(string sign)
    {
        if (!Is(sign)) return false;
        Advance();
        return true;
    }

    void Take(string sign)
    {
        if (!Skip(sign)) throw lexer.Error($"'{sign}' was expected, not '{token.Text}'", token.Line);
    }

    void Advance() => (token, ahead) = (ahead, lexer.Next());

    LuaException Unexpected() => lexer.Error($"'{token.Text}' was not expected", token.Line);

    /// The variables that a function sees at the moment.
    sealed class Scope(FunctionBody body, Scope? outer)
    {
        public FunctionBody Body => body;
        public List<Variable> Visible { get; } = [];
        public int Loops { get; set; }

        public Variable? Find(string name)
        {
            // The last one wins, so a later `local x` hides an earlier one.
            if (Visible.FindLast(variable => variable.Name == name) is { } own) return own;
            // The search passes through the functions in between, and each adds the variable to
            // its Captured: when h inside g inside f uses an x of f, both g and h capture it.
            if (outer?.Find(name) is not { } found) return null;
            found.IsCaptured = true;
            if (!body.Captured.Contains(found)) body.Captured.Add(found);
            return found;
        }
    }
}
