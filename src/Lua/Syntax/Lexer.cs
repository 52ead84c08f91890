/*
 * Turns the text of a script into tokens, one for each call of Next, which skips blanks and
 * comments and then picks a reader by the next character. The readers share the position and the
 * line count, and leave the position just behind what they read. Text that can't be read throws a
 * LuaException with the chunk and the line. At the end Next keeps giving End tokens, so a caller
 * may look ahead past it.
 */
using System.Globalization;
using System.Text;

namespace Quorvin.Lua.Syntax;

/// Cuts a script into words and signs. Keywords are signs.
sealed class Lexer(string chunk, string text)
{
    static readonly HashSet<string> Keywords =
    [
        "and", "break", "do", "else", "elseif", "end", "false", "for", "function", "goto", "if", "in", "local", "nil", "not", "or", "repeat",
        "return", "then", "true", "until", "while",
    ];

    /// <summary>
    /// The first match wins, so longer signs stand before their beginnings: with `..` in front,
    /// `...` would come out as `..` and `.`.
    /// </summary>
    static readonly string[] LongSigns = ["...", "..", "==", "~=", "<=", ">=", "//", "::"];

    int at, line = 1;

    public Token Next()
    {
        SkipBlanks();
        if (at == text.Length) return new(TokenKind.End, "the end", line);
        char c = text[at];
        if (char.IsAsciiLetter(c) || c == '_') return Word();
        if (char.IsAsciiDigit(c) || c == '.' && char.IsAsciiDigit(Peek(1))) return Number();
        if (c is '"' or '\'') return Quoted(c);
        // LongText runs before the line is read, so the token carries the line on which the text
        // ends.
        if (LongBracket() is >= 0 and var level) return Constant(LongText(level), line);
        string sign = LongSigns.FirstOrDefault(sign => string.CompareOrdinal(text, at, sign, 0, sign.Length) == 0) ?? text.Substring(at, 1);
        if (sign.Length == 1 && !"+-*/%^#<>=(){}[];:,.".Contains(c)) throw Error($"'{c}' has no meaning here");
        at += sign.Length;
        return new(TokenKind.Sign, sign, line);
    }

    /// <summary>
    /// The parser passes the line of its own token, since the lexer has already read one token
    /// further.
    /// </summary>
    public LuaException Error(string message, int? atLine = null) => new(message, $"{chunk}:{atLine ?? line}");

    /// <summary>
    /// Past the end this gives a character that is no letter or digit, so the loops over those stop
    /// there without a check of their own.
    /// </summary>
    char Peek(int further) => at + further < text.Length ? text[at + further] : '\0';

    void SkipBlanks()
    {
        while (at < text.Length)
        {
            if (text[at] == '\n') line++;
            if (char.IsWhiteSpace(text[at]))
            {
                at++;
            }
            else if (text[at] == '-' && Peek(1) == '-')
            {
                at += 2;
                // LongText counts the lines of a long comment itself. A short one stops in front
                // of its line break, which the next round counts.
                if (LongBracket() is >= 0 and var level) LongText(level);
                else while (at < text.Length && text[at] != '\n') at++;
            }
            else
            {
                return;
            }
        }
    }

    Token Word()
    {
        int start = at;
        while (char.IsAsciiLetterOrDigit(Peek(0)) || Peek(0) == '_') at++;
        string word = string.Intern(text[start..at]);
        return new(Keywords.Contains(word) ? TokenKind.Sign : TokenKind.Name, word, line);
    }

    Token Number()
    {
        int start = at;
        if (Peek(0) == '0' && Peek(1) is 'x' or 'X')
        {
            at += 2;
            while (char.IsAsciiHexDigit(Peek(0))) at++;
            if (!ulong.TryParse(text.AsSpan(start + 2, at - start - 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out ulong hex))
                throw Error("This is no number");
            return Constant((double)hex, line);
        }
        while (char.IsAsciiLetterOrDigit(Peek(0)) || Peek(0) == '.' || Peek(0) is '+' or '-' && text[at - 1] is 'e' or 'E') at++;
        // Letters are taken along so that `3x` fails as a whole. A sign belongs to the number just
        // after an e: `1e-5` is one token, `1-5` is three.
        var digits = text.AsSpan(start, at - start);
        return double.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out double number) ? Constant(number, line)
            : throw Error($"{digits} is no number");
    }

    Token Quoted(char quote)
    {
        var content = new StringBuilder();
        at++;
        while (Peek(0) != quote)
        {
            // At the end Peek gives no quote, so the loop gets here before it could read beyond
            // the text. A line break needs a backslash in front.
            if (at >= text.Length || text[at] == '\n') throw Error("A text has no end");
            char c = text[at++];
            if (c == '\\') content.Append(Escaped()); else content.Append(c);
        }
        at++;
        // Interned, so equal constants are one object and LuaValue finds them equal by reference.
        return Constant(string.Intern(content.ToString()), line);
    }

    string Escaped()
    {
        if (char.IsAsciiDigit(Peek(0))) return Character(Digits(3, char.IsAsciiDigit, NumberStyles.None), 127);
        char c = Peek(0);
        at++;
        if (c == '\n') line++;
        // Both texts run in parallel: `n` is at place 3 of the first, and at place 3 of the second
        // is the line feed.
        if ("abfnrtv\\\"'\n".IndexOf(c) is >= 0 and var known) return "\a\b\f\n\r\t\v\\\"'\n".Substring(known, 1);
        if (c == 'x') return Character(Digits(2, char.IsAsciiHexDigit, NumberStyles.HexNumber), 127);
        if (c != 'u' || Peek(0) != '{') throw Error($"\\{c} has no meaning here");
        at++;
        string character = Character(Digits(6, char.IsAsciiHexDigit, NumberStyles.HexNumber), 0x10FFFF);
        if (Peek(0) != '}') throw Error("'}' was expected");
        at++;
        return character;
    }

    int Digits(int most, Func<char, bool> isDigit, NumberStyles style)
    {
        int start = at;
        while (at < start + most && isDigit(Peek(0))) at++;
        return int.TryParse(text.AsSpan(start, at - start), style, CultureInfo.InvariantCulture, out int code) ? code : throw Error("A number was expected");
    }

    // Texts consist of characters and not of bytes, so only \u tells those beyond ASCII.
    string Character(int code, int last) => code <= last && Rune.IsValid(code) ? char.ConvertFromUtf32(code)
        : throw Error($"There is no character {code} here");

    // The number of signs between the brackets of [[ or [==[, or -1.
    int LongBracket()
    {
        if (Peek(0) != '[') return -1;
        int level = 0;
        while (Peek(level + 1) == '=') level++;
        return Peek(level + 1) == '[' ? level : -1;
    }

    string LongText(int level)
    {
        string end = $"]{new string('=', level)}]";
        // Both brackets have the same length, 4 for `[==[` and `]==]`, so the length of the end
        // also leads past the opening one.
        int start = at + end.Length, found = text.IndexOf(end, start, StringComparison.Ordinal);
        if (found < 0) throw Error("A text or comment has no end");
        at = found + end.Length;
        string content = text[start..found];
        line += content.Count(c => c == '\n');
        // A line break right after the opening bracket is counted above but isn't part of the
        // text.
        return content.StartsWith('\n') ? content[1..] : content;
    }

    static Token Constant(LuaValue value, int line) => new(TokenKind.Constant, value.ToString(), line, value);
}
