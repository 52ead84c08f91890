using System.Globalization;

namespace Quorvin.Dirarorev;

/// A variable of a drama.
public sealed class VarClass
{
    public enum eVARTYPE { FLOAT, BOOL, STRING, INT, UNKNOWN }

    public string varName = "";
    public eVARTYPE varType = eVARTYPE.UNKNOWN;
    public object? varValue = 0;

    /// Belongs to the game: scripts can only read it.
    public bool isReserved;

    /// As texts of the drama show it.
    public string ValueText => Convert.ToString(varValue, CultureInfo.InvariantCulture) ?? "";

    public static bool MatchType(VarClass var, object? value) => var.varType == TypeOf(value);

    static eVARTYPE TypeOf(object? value) => value switch
    {
        int => eVARTYPE.INT,
        float => eVARTYPE.FLOAT,
        bool => eVARTYPE.BOOL,
        string => eVARTYPE.STRING,
        _ => eVARTYPE.UNKNOWN,
    };

    public override string ToString() => $"VarClass(varName={varName}, varValue={ValueText}, varType={varType}, isReserved={isReserved})";
}
