namespace Quorvin.Lua.Syntax;

/// A local variable or parameter.
sealed class Variable(string name)
{
    public string Name => name;
    public bool IsCaptured { get; set; } // by a function in its scope
    public bool IsChanged { get; set; } // after it was made

    /// Captured variables that never change are copied. The others have to be shared.
    public bool IsShared => IsCaptured && IsChanged;
}
