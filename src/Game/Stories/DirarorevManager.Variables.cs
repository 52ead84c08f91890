using Quorvin.Dirarorev;

namespace Quorvin;

/// Variables and data that others hand to a drama.
public sealed partial class DirarorevManager
{
    readonly Dictionary<string, object> varNamesToInit = [];
    readonly Dictionary<string, ExternalData> externDataList = [];

    public Dictionary<string, object> InternalGetVarInit() => varNamesToInit;

    void SetSystemVariables()
    {
        var user = Player.User.Data?.user;
        VariableSetValue("RESOURCE_BASE_PATH", "", true);
        VariableSetValue("_SELECTION", 0, true);
        VariableSetValue("_RANDOM_NUMBER", 0, true);
        VariableSetValue("_USERNAME", user?.fullName ?? "", true);
        VariableSetValue("_SCHOOLNAME", user?.FullSchoolName ?? "", true);
        foreach (string name in varNamesToInit.Keys.Where(VariableExist).ToArray())
        {
            varNamesToInit.Remove(name, out var value);
            VariableSetValue(name, value!);
        }
    }

    /// For a variable that the script will declare later.
    public static void VariableInit(string name, object value)
    {
        if (I is { } manager) manager.varNamesToInit[name] = value;
    }

    public static bool VariableExist(string name) => Machine.GetEnvironment().Symbols.ContainsKey(name);
    public static IReadOnlyDictionary<string, VarClass> VariableGetAll() => Machine.GetEnvironment().Symbols;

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

    public static void RegisterExternalData(ExternalData data)
    {
        if (I is not { } manager) return;
        manager.externDataList[data.tagname] = data;
        CoreDebug.Log($"[DirarorevManager] Registered ExternalData : {data.tagname} ({data.dataType})");
    }

    public static ExternalData? GetExternalData(string tag)
    {
        if (I is { } manager && manager.externDataList.TryGetValue(tag, out var data)) return data;
        CoreDebug.LogWarning($"[DirarorevManager] ExternalData not found: {tag}");
        return null;
    }
}
