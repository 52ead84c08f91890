using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Quorvin.Lua.Compiling;

namespace Quorvin.Lua.Syntax;

/// A function as it was written. All machines share it and what it is compiled into.
sealed class FunctionBody(string chunk, int line)
{
    static readonly ConcurrentDictionary<(string Chunk, string Text), FunctionBody> Known = new();

    readonly Lock compiling = new();
    CompiledFunction? compiled;

    public string Chunk => chunk;
    public int Line => line;
    public List<Variable> Parameters { get; } = [];
    public bool IsVariadic { get; set; }
    public List<Variable> Captured { get; } = [];
    public List<FunctionBody> Inner { get; } = [];
    public Statement[] Statements { get; set; } = [];

    /// Scripts are few and compiling takes long, so this remembers all of them.
    public static FunctionBody Of(string chunk, string text) => Known.GetOrAdd((chunk, text), key =>
    {
        var body = new Parser(key.Chunk, key.Text).ReadChunk();
        ThreadPool.QueueUserWorkItem(_ => body.Anticipate());
        return body;
    });

    public CompiledFunction Compile()
    {
        lock (compiling) return compiled ??= new FunctionCompiler(this).Compile();
    }

    // On another thread, in most cases before somebody calls the function.
    void Anticipate()
    {
        try { RuntimeHelpers.PrepareDelegate(Compile().Code); }
        catch (Exception) { return; } // a script that can't be compiled fails when it is called
        foreach (var inner in Inner) inner.Anticipate();
    }
}
