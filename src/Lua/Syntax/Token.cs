namespace Quorvin.Lua.Syntax;

/// A word or sign. Texts and numbers carry their value.
readonly record struct Token(TokenKind Kind, string Text, int Line, LuaValue Value = default);

enum TokenKind { End, Name, Sign, Constant }
