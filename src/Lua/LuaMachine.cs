using System.Runtime.CompilerServices;
using Quorvin.Lua.Compiling;
using Quorvin.Lua.Library;
using Quorvin.Lua.Syntax;

namespace Quorvin.Lua;

/// Scripts with their common global variables. It knows plain Lua without coroutines, `goto`, patterns and, besides
/// `__index` with a table, metamethods. All numbers are floating, texts count in UTF-16 and are never taken for numbers,
/// and errors are texts. One thread at a time.
public sealed class LuaMachine
{
    internal const int LongestText = 1 << 20; // that a script can make
    internal const int MostResults = 10_000; // of a call, and arguments

    // Results after the first one. They hold until the next call.
    LuaValue[] more = new LuaValue[8];

    internal readonly Budget Budget = new();
    internal int Results; // of the last function that returned
    internal int Place; // of the last call

    readonly List<string> chunks = [];

    public LuaMachine()
    {
        Globals["_G"] = Globals;
        BasicLibrary.Open(this);
        MathLibrary.Open(this);
        StringLibrary.Open(this);
        TableLibrary.Open(this);
        Modules["json"] = JsonLibrary.Module(this);
    }

    public LuaTable Globals { get; } = new();

    /// What `require` gives, by name.
    public Dictionary<string, LuaValue> Modules { get; } = [];

    /// <param name="chunk">Stands in front of the line in messages.</param>
    public LuaFunction Load(string text, string chunk)
    {
        if (!chunks.Contains(chunk)) chunks.Add(chunk);
        return new(new Prototype(this, FunctionBody.Of(chunk, text), chunks.IndexOf(chunk) << 16), []);
    }

    internal void Enter(LuaFunction function, int line)
    {
        Step(function, line);
        if (!Budget.HasStack) throw function.Error(line, "Functions call each other without end");
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal void Step(LuaFunction function, int line)
    {
        if (!Budget.Step()) Stop(function, line);
    }

    static void Stop(LuaFunction function, int line) => throw function.Error(line, "The script takes too much time or memory");

    /// Two results, without an array.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal LuaValue Return(LuaValue first, LuaValue second)
    {
        (Results, more[0]) = (2, second);
        return first;
    }

    internal LuaValue Return(params ReadOnlySpan<LuaValue> results)
    {
        Results = results.Length;
        if (Results == 0) return default;
        if (Results > MostResults) throw Error($"{Results} values are too many at once");
        if (more.Length < Results) more = new LuaValue[Results * 2];
        results[1..].CopyTo(more);
        return results[0];
    }

    internal LuaValue Result(int n) => n < Results ? more[n - 1] : default;

    /// The results of the last call, when it stands at the end of a list.
    internal LuaValue[] Join(LuaValue[] before, LuaValue first)
    {
        if (Results == 0) return before;
        return [.. before, first, .. more.AsSpan(0, Results - 1)];
    }

    internal TResult Guard<T, TResult>(Func<T, TResult> code, T argument)
    {
        Budget.Take(100);
        try
        {
            return code(argument);
        }
        catch (Exception e) when (e is not LuaException { HasPlace: true })
        {
            throw Error(e.Message);
        }
    }

    /// An error in what was called last.
    internal LuaException Error(string message) => new(message, Describe(Place));

    internal string Describe(int place) => $"{chunks[place >> 16]}:{place & 0xFFFF}";
}
