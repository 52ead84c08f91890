/*
 * Compares two operands of an "if" or "elif" step. ProgramData parses the text once while loading
 * and calls Holds each time the step runs, so variables count with their current values. Holds
 * turns both sides into a double or a string and compares only sides of the same kind.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Quorvin.Dirarorev;

/// The condition after an "if". Operands are words or quoted words: a name, a number or a text.
sealed partial record Condition(string Left, string Operator, string Right)
{
    public static Condition Parse(string text)
    {
        // A text that doesn't fit the form leaves all three parts empty. No operator applies then,
        // and the condition is false.
        var match = Form().Match(text);
        return new(match.Groups[1].Value, match.Groups[2].Value, match.Groups[3].Value);
    }

    public bool Holds(VMState state, Program program)
    {
        // Both sides have to be checked before either is converted. For a Bool variable with the
        // value true, "flag == true" compares "True" with "true", which are equal only as 1 and 1.
        bool truth = IsTruth(state, Left) || IsTruth(state, Right);
        object left = ValueOf(state, Left, truth), right = ValueOf(state, Right, truth);
        bool holds = (left, right) switch
        {
            (double a, double b) => Operator switch
            {
                "<" => a < b,
                "<=" => a <= b,
                ">" => a > b,
                ">=" => a >= b,
                "==" => a == b,
                "!=" => a != b,
                _ => false,
            },
            (string a, string b) => Operator == "==" && a == b || Operator == "!=" && a != b,
            _ => Mismatch(left is double, right is double),
        };
        CoreDebug.Log($"{program.number}> if {Left}({left}) {Operator} {Right}({right})\n ==> {(holds ? "TRUE" : "FALSE")}");
        return holds;
    }

    static bool Mismatch(bool left, bool right)
    {
        // A mismatch counts as false even for "!=".
        CoreDebug.LogError($"[ProgramData] if condition leftType({left}) MISMATCH rightType({right})!!!");
        return false;
    }

    static bool IsTruth(VMState state, string operand) => state.GetSymbolClass(operand) is { varType: VarClass.VarType.Bool };

    /// A number or a text. Yes and no count as 1 and 0, even as words when compared with such a variable.
    static object ValueOf(VMState state, string operand, bool besideTruth)
    {
        var variable = state.GetSymbolClass(operand);
        string text = variable?.ValueText ?? operand;
        // A String variable stays a text even if it looks like a number, so "12" in one doesn't
        // match the number 12.
        if (variable?.varType == VarClass.VarType.String) return text;
        if (besideTruth && bool.TryParse(text, out bool yes)) return yes ? 1.0 : 0.0;
        // Quotes keep a number from parsing, so "12" in quotes becomes a text without them.
        return double.TryParse(text, CultureInfo.InvariantCulture, out double number) ? number : TextFormater.FormatPath(text);
    }

    /// <summary>
    /// At most one space may stand on each side of the operator. The decimal form comes before the
    /// word, or a right operand of 1.5 would be cut to 1.
    /// </summary>
    [GeneratedRegex(@"(\d+\.\d+|\w+|""\w+"")\s?(<=|>=|==|!=|<|>|)\s?(\d+\.\d+|\w+|""\w+"")")]
    private static partial Regex Form();
}
