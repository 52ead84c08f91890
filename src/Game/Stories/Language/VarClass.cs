using System.Globalization;

namespace Quorvin.Dirarorev;

/// A variable of a drama.
public sealed class VarClass
{
    public enum VarType { Float, Bool, String, Int, Unknown }

    public string varName = "";
    public VarType varType = VarType.Unknown;
    public object? varValue = 0;

    /// The game sets it, and scripts can only read it.
    public bool isReserved;

    /// The value as text.
    public string ValueText => Convert.ToString(varValue, CultureInfo.InvariantCulture) ?? "";

    public static bool MatchType(VarClass var, object? value) => var.varType == TypeOf(value);

    static VarType TypeOf(object? value) => value switch
    {
        int => VarType.Int,
        float => VarType.Float,
        bool => VarType.Bool,
        string => VarType.String,
        _ => VarType.Unknown,
    };

    public override string ToString() => $"VarClass(varName={varName}, varValue={ValueText}, varType={varType}, isReserved={isReserved})";
}
