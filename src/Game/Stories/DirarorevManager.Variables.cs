using Quorvin.Dirarorev;

namespace Quorvin;

/// The variables of a drama that others set and read.
public sealed partial class DirarorevManager
{
    void SetSystemVariables()
    {
        var user = Player.User.Data?.user;
        VariableSetValue("RESOURCE_BASE_PATH", "", true);
        VariableSetValue("_SELECTION", 0, true);
        VariableSetValue("_RANDOM_NUMBER", 0, true);
        VariableSetValue("_USERNAME", user?.fullName ?? "", true);
        VariableSetValue("_SCHOOLNAME", user?.FullSchoolName ?? "", true);
    }

    public static VarClass? VariableGet(string name, bool allowGetReservedVar = false)
    {
        var variable = Machine.GetEnvironment().GetVarClass(name);
        if (variable == null) CoreDebug.LogError($"[EXTERNAL] Variable not found!! FieldName: {name}");
        else if (!variable.isReserved || allowGetReservedVar) return variable;
        else CoreDebug.LogError($"[EXTERNAL] Accessing Reserved var is FORBIDDEN! FieldName: {name}");
        return null;
    }

    public static void VariableSetValue(string name, object value, bool allowGetReservedVar = false)
    {
        if (I == null || VariableGet(name, allowGetReservedVar) is not { } variable) return;
        if (!VarClass.MatchType(variable, value))
        {
            CoreDebug.LogError($"[EXTERNAL] Variable Type Mismatch!! Var({name})\n{variable.varValue} :: {value}");
            return;
        }
        variable.varValue = value;
        CoreDebug.Log($"[EXTERNAL] Variable ({name}) is overwriten externally!! New Value= {value}");
    }
}
