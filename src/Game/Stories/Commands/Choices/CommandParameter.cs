/*
 * Registers "var" and "varSet", which split the first argument into its parts and hand the value
 * to the script's variables. ParseDeclare converts the text to its declared type itself, while
 * ParseSet looks up the known type only to see whether the text needs its quotes handled. An
 * argument of the wrong shape throws a FormatException; an unknown type or variable is only
 * logged.
 */
using System.Globalization;
using static Quorvin.Dirarorev.VarClass;

namespace Quorvin.Dirarorev;

/// Declares and changes the variables of a script.
public sealed class CommandParameter
{
    public void Register(ScriptVM vm)
    {
        vm.AddCommand("var", (arguments, _) => ParseDeclare(vm, arguments));
        vm.AddCommand("varSet", (arguments, _) => ParseSet(vm, arguments));
    }

    // "var int count=3"
    static void ParseDeclare(ScriptVM vm, string[] args)
    {
        // For "int count=3", this gives type "int", name "count" and value "3". A second "=" in
        // the pair fails the match.
        if (args[0].Split(' ') is not [var type, var pair, ..] || pair.Split('=') is not [var name, var value])
            throw new FormatException($"'{args[0]}' declares nothing");
        (object Value, VarType Type)? variable = type switch
        {
            "float" => (float.Parse(value, CultureInfo.InvariantCulture), VarType.Float),
            "int" => (int.Parse(value, CultureInfo.InvariantCulture), VarType.Int),
            "bool" => (bool.Parse(value), VarType.Bool),
            "string" => (Quoted(args, name, value), VarType.String),
            _ => null,
        };
        if (variable is not { } known) CoreDebug.LogError($"[CommandParameter] Variable Type not Supported!! : {name}");
        else if (vm.InternalDeclareValue(name, known.Value, known.Type))
            CoreDebug.LogWarning($"[CommandParameter] Variable({name}) was already declared! use varset command instead!!");
    }

    // "varSet count=5"
    static void ParseSet(ScriptVM vm, string[] args)
    {
        if (args[0].Split('=') is not [var name, var value]) throw new FormatException($"'{args[0]}' sets nothing");
        bool isText = DirarorevManager.VariableGet(name) is { varType: VarType.String };
        if (!vm.InternalSetValue(name, isText ? Quoted(args, name, value) : value))
            CoreDebug.LogError($"[CommandParameter] Variable Not Declared! : {name}\n call var command first!!");
    }

    /// <summary>
    /// Takes the text from the last argument, since the split at spaces in ParseDeclare can cut the
    /// value short.
    /// </summary>
    static string Quoted(string[] args, string name, string value) => TextFormater.FormatText(TextFormater.ExtractFromQuotation(args[^1], value, name));
}
