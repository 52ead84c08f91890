namespace Quorvin.Dirarorev;

/// The virtual machine for dramas, with the program, the variables and the commands of the current one.
public sealed class ScriptVM
{
    static readonly PerWorld<ScriptVM> Instance = new(() => new());

    /// Variables that all dramas share and can only read.
    readonly VarClass[] reserved =
    [
        Reserved("RESOURCE_BASE_PATH", VarClass.VarType.String, "Dirarorev/Common/"),
        Reserved("_SELECTION", VarClass.VarType.Int, 0),
        Reserved("_RANDOM_NUMBER", VarClass.VarType.Int, 0),
        Reserved("_USERNAME", VarClass.VarType.String, "ブルモ"),
        Reserved("_SCHOOLNAME", VarClass.VarType.String, "ブルモ高校"),
    ];

    Environment environment;
    ProgramData programData = new();

    ScriptVM() => environment = new(reserved);

    /// The next tap doesn't end a wait until one more frame has passed.
    public bool IsSkippingFrame { get; set; }

    public static ScriptVM GetInstance() => Instance.Value;

    static VarClass Reserved(string name, VarClass.VarType type, object value) =>
        new() { varName = name, varType = type, varValue = value, isReserved = true };

    public Environment GetEnvironment() => environment;

    public int Load(TextReader script) => programData.Load(script);

    /// The selector opens a script by name, and returns null when there is none.
    public void LoadWithDependency(TextReader script, Func<string, TextReader?> selector)
    {
        Load(script);
        for (int i = 0; i < programData.Depends.Count; i++)     // the list grows during the loop, with indirect dependencies
        {
            string name = programData.Depends[i];
            if (selector(name) is { } dependency) Load(dependency);
            else Log.Error($"The drama uses a script that doesn't exist: {name}");
        }
    }

    public VMState CreateState(string labelName) => new(environment, programData, labelName);

    public void AddCommand(string commandName, CommandDelegate commandDelegate) => environment.Commands[commandName] = commandDelegate;

    public void CleanUp() => (environment, programData, IsSkippingFrame) = (new(reserved), new(), false);

    /// Whether the variable already exists.
    public bool InternalDeclareValue(string symbolName, object value, VarClass.VarType varType)
    {
        if (RefusesReserved(symbolName)) return false;
        return !environment.Symbols.TryAdd(symbolName, new() { varName = symbolName, varType = varType, varValue = value });
    }

    public bool InternalSetValue(string symbolName, object value)
    {
        if (RefusesReserved(symbolName) || environment.GetVarClass(symbolName) is not { } variable) return false;
        variable.varValue = value;
        return true;
    }

    bool RefusesReserved(string name)
    {
        if (!environment.IsSymbolReserved(name)) return false;
        CoreDebug.LogError($"[ScriptVM] Variable({name}) is internally RESERVED!! Do not use this!!");
        return true;
    }
}
