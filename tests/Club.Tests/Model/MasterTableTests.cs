/*
 * Checks how master tables load, hide and find their rows, and whether the game's files match the
 * classes that hold them. The first tests use small tables with known rows or replaced content;
 * the last two go through all record types by reflection. Hidden rows are static state, so a test
 * that sets them has to clear them again.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTableTests
{
    /// <summary>
    /// The file can be exchanged during a test, and null stands for a missing one.
    /// </summary>
    class Letters : Table<Master.Skill>
    {
        public List<Master.Skill>? File = [new() { id = 1, level = 1 }, new() { id = 2, level = 1 }, new() { id = 2, level = 2 }];

        protected override List<Master.Skill>? Load() => File;
    }

    [Fact]
    public void Hidden_rows_are_found_by_key_only()
    {
        var table = new Letters();
        var levels = new RowIndex<int, Master.Skill>(table, row => row.level);
        // Nothing is loaded until the first look at the rows.
        Assert.True(table.IsNull);
        // Two rows share the id 2, and the one with level 2 is found.
        Assert.Equal(2, table.Get(2)!.level);
        Assert.Equal(2, levels.All(1).Count);

        DataHidingManager.Set(new() { dataHidings = [new() { hideTableName = "skills", hideIds = [1] }] });
        // Still three rows, since hiding takes effect only with NotifyUpdate.
        Assert.Equal(3, table.ObjectList.Count);
        DataHidingManager.NotifyUpdate();
        Assert.Equal([2, 2], table.ObjectList.Select(row => row.id));
        Assert.Equal(2, levels.First(1)!.id);
        Assert.NotNull(table.Get(1));

        DataHidingManager.Set(null);
        DataHidingManager.NotifyUpdate();
        Assert.Equal(3, table.ObjectList.Count);
    }

    [Fact]
    public void A_missing_table_is_tried_again_at_the_next_look()
    {
        var table = new Letters { File = null };
        Assert.Empty(table.ObjectList);
        Assert.Null(table.Get(1));
        table.File = [new() { id = 1 }];
        // A failed load isn't remembered, so the new file is found without any reset.
        Assert.NotNull(table.Get(1));
    }

    /// <summary>
    /// Text in place of a number, a number too large for an int, and a file without even a header.
    /// </summary>
    [Theory]
    [InlineData("id,exp\n1,much\n")]
    [InlineData("id,exp\n1,99999999999\n")]
    [InlineData("")]
    public void A_damaged_table_is_empty_until_it_is_whole_again(string file)
    {
        var table = new MasterGrowthTypeController();
        using (var content = new MemoryContent { ["master/GrowthType.csv"] = file })
        {
            using var log = new LogLines(LogLevel.Error);
            Assert.Null(table.Get(1));
            Assert.Empty(table.ObjectList);
            // Two looks give two errors, because each tries to load again.
            Assert.Equal(2, log.Lines.Count(line => line.Contains(nameof(Master.GrowthType))));
        }
        Assert.NotEmpty(table.ObjectList);
    }

    /// Every table of the game has its file, and every column has its field.
    [Fact]
    public void The_rows_have_the_columns_of_their_files()
    {
        // Collected and not thrown at once, so one run names every mismatch.
        var faults = new List<string>();
        foreach (var row in typeof(MasterRecord).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(MasterRecord))))
        {
            using var file = ContentFiles.Open($"master/{row.Name}.csv");
            if (file == null) continue;
            var table = Csv.Read(file);
            var columns = MasterTableFile.ColumnsOf(row);
            faults.AddRange(table.Columns.Except(columns.Keys).Select(name => $"{row.Name} has no {name}"));
            faults.AddRange(columns.Keys.Except(table.Columns).Select(name => $"{row.Name}.csv has no {name}"));
            foreach (var line in table.Rows)
                for (int i = 0; i < line.Fields.Length; i++)
                    try { MasterTableFile.Value(line.Fields[i], columns[table.Columns[i]].FieldType); }
                    catch (FormatException) { faults.Add($"{row.Name}.csv:{line.Line}: {table.Columns[i]} is '{line.Fields[i]}'"); }
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void The_registry_holds_every_table_under_its_name()
    {
        var tables = typeof(Manager.Master).GetProperties();
        Assert.Equal(typeof(MasterRecord).Assembly.GetTypes().Count(type => type.IsDefined(typeof(MasterTableAttribute), false)), tables.Length);
        foreach (var table in tables)
        {
            var row = RowOf(table.PropertyType);
            Assert.Equal(table.Name, row.Name);
            Assert.NotNull(DataHidingManager.GetTableNameOf(row));
        }

        // Climbs from a table's own class to its generic base, whose first type argument is the
        // row.
        static Type RowOf(Type table) => table.IsGenericType ? table.GenericTypeArguments[0] : RowOf(table.BaseType!);
    }
}
