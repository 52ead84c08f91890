namespace Quorvin.Lua.Compiling;

/// <param name="Fields">The name that each field site reads or writes.</param>
/// <param name="Shapes">Of the tables that it makes.</param>
sealed record CompiledFunction(Delegate Code, string[] Fields, Shape[] Shapes);
