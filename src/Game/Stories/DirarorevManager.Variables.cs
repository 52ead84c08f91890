/*
 * Passes values between game code and the script by looking up variables by name in the script
 * machine's environment. SecondStepAtStart fills the system variables right after creating the VM
 * state; setting a variable never creates one.
 */
using Quorvin.Dirarorev;

namespace Quorvin;

/// The drama's variables that other code sets or reads.
public sealed partial class DirarorevManager
{
    void SetSystemVariables()
    {
        var user = Player.User.Data?.user;
        VariableSetValue("RESOURCE_BASE_PATH", "");
        VariableSetValue("_SELECTION", 0);
        VariableSetValue("_RANDOM_NUMBER", 0);
        VariableSetValue("_USERNAME", user?.fullName ?? "");
        VariableSetValue("_SCHOOLNAME", user?.FullSchoolName ?? "");
    }

    /// <summary>
    /// An unknown or reserved name is logged and gives null, so callers must check the result.
    /// </summary>
    public static VarClass? VariableGet(string name, bool allowGetReservedVar = false)
    {
        var variable = Machine.GetEnvironment().GetVarClass(name);
        if (variable == null) CoreDebug.LogError($"[EXTERNAL] Variable not found!! FieldName: {name}");
        else if (!variable.isReserved || allowGetReservedVar) return variable;
        else CoreDebug.LogError($"[EXTERNAL] Accessing Reserved var is FORBIDDEN! FieldName: {name}");
        return null;
    }

    public static void VariableSetValue(string name, object value)
    {
        // Without a current drama this returns before the lookup, so nothing is logged. Reserved
        // variables can be written here, though VariableGet refuses them by default.
        if (I == null || VariableGet(name, allowGetReservedVar: true) is not { } variable) return;
        // On a mismatch the old value stays.
        if (!VarClass.MatchType(variable, value))
        {
            CoreDebug.LogError($"[EXTERNAL] Variable Type Mismatch!! Var({name})\n{variable.varValue} :: {value}");
            return;
        }
        variable.varValue = value;
        CoreDebug.Log($"[EXTERNAL] Variable ({name}) is overwritten externally!! New Value= {value}");
    }
}
