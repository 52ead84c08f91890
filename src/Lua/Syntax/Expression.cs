namespace Quorvin.Lua.Syntax;

abstract record Expression(int Line)
{
    public sealed record Constant(int Line, LuaValue Value) : Expression(Line);

    /// All further arguments, as in `...`
    public sealed record Rest(int Line) : Expression(Line);

    public sealed record Local(int Line, Variable Variable) : Expression(Line);

    public sealed record Global(int Line, string Name) : Expression(Line);

    public sealed record Index(int Line, Expression Of, Expression Key) : Expression(Line);

    public sealed record Call(int Line, Expression Called, Expression[] Arguments) : Expression(Line);

    /// As in `of:name(...)`
    public sealed record MethodCall(int Line, Expression Of, string Name, Expression[] Arguments) : Expression(Line);

    public sealed record Function(int Line, int Inner) : Expression(Line);

    public sealed record Unary(int Line, string Operator, Expression Operand) : Expression(Line);

    public sealed record Binary(int Line, string Operator, Expression Left, Expression Right) : Expression(Line);

    /// Entries without a key are the list in it.
    public sealed record Table(int Line, (Expression? Key, Expression Value)[] Entries) : Expression(Line);

    /// In parentheses: one value, however many there were.
    public sealed record Single(int Line, Expression Of) : Expression(Line);

    /// How many values it has is known only when it runs.
    public bool IsOpen => this is Call or MethodCall or Rest;
}
