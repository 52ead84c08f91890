/*
 * Measures the loading of the tables and the lookup of one row. The loading benchmarks clear a
 * table before they ask for its rows, because a loaded table would answer from memory.
 */
using System.Collections;
using BenchmarkDotNet.Attributes;
using Quorvin.Engine;
using Quorvin.Manager;

/// Goals: all tables in 300 ms, one table in 5 ms, and a row by its id without an allocation.
[MemoryDiagnoser]
public class TableBenchmarks
{
    /// <summary>
    /// Binds the delegates in advance to keep reflection out of the measurement. Each public
    /// property of Master must be static and its type must have Clear and ObjectList, or the class
    /// can't be created.
    /// </summary>
    readonly List<(Action Forget, Func<ICollection> Load)> tables =
    [
        .. typeof(Master).GetProperties().Select(table => (
            table.PropertyType.GetMethod("Clear")!.CreateDelegate<Action>(table.GetValue(null)),
            table.PropertyType.GetProperty("ObjectList")!.GetMethod!.CreateDelegate<Func<ICollection>>(table.GetValue(null)))),
    ];

    [GlobalSetup]
    public void Open()
    {
        _ = new TestHost();
        Log.Write = (_, _) => { };
    }

    [Benchmark]
    public int AllTables()
    {
        int rows = 0;
        foreach (var (forget, load) in tables)
        {
            forget();
            rows += load().Count;
        }
        return rows;
    }

    [Benchmark]
    public int LargestTable()
    {
        Master.CharacterSkill.Clear();
        return Master.CharacterSkill.ObjectList.Count;
    }

    [Benchmark]
    public object? RowById() => Master.Character.Get(1010021);
}
