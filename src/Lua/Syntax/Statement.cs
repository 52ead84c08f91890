/*
 * Represents a parsed Lua program as a tree of statements. Each record passes its source line to
 * the base record, blocks are plain arrays of statements, and expressions supply conditions,
 * targets and values. Record equality compares those arrays by reference, so separately built
 * trees with equal contents aren't equal.
 */
namespace Quorvin.Lua.Syntax;

abstract record Statement(int Line)
{
    public sealed record Local(int Line, Variable[] Variables, Expression[] Values) : Statement(Line);

    public sealed record LocalFunction(int Line, Variable Variable, Expression.Function Function) : Statement(Line);

    public sealed record Assignment(int Line, Expression[] Targets, Expression[] Values) : Statement(Line);

    public sealed record Call(int Line, Expression Expression) : Statement(Line);

    public sealed record Do(int Line, Statement[] Body) : Statement(Line);

    public sealed record While(int Line, Expression Condition, Statement[] Body) : Statement(Line);

    /// <summary>
    /// In Lua, the condition runs after the body and can see its locals.
    /// </summary>
    public sealed record Repeat(int Line, Statement[] Body, Expression Until) : Statement(Line);

    public sealed record If(int Line, Expression Condition, Statement[] Then, Statement[] Else) : Statement(Line);

    /// <summary>
    /// Step is null when it is omitted; Lua then counts by 1.
    /// </summary>
    public sealed record CountingLoop(int Line, Variable Variable, Expression From, Expression To, Expression? Step, Statement[] Body) : Statement(Line);

    public sealed record Loop(int Line, Variable[] Variables, Expression[] Values, Statement[] Body) : Statement(Line);

    public sealed record Return(int Line, Expression[] Values) : Statement(Line);

    public sealed record Break(int Line) : Statement(Line);
}
