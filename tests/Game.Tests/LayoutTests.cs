/*
 * Checks the shipped content itself: layouts, pictures and dialogs are listed from the content, so
 * a new file is covered without a change here. Faults are gathered and compared with an empty
 * list, so a failure names them. Tests that build layouts create a TestHost first; the picture
 * test needs only the files and the log.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Quorvin;

public class LayoutTests
{
    [Fact]
    public void Every_layout_file_is_sound()
    {
        _ = new TestHost();
        var faults = Layouts.In("").SelectMany(Layouts.Check);
        Assert.Empty(faults);
    }

    /// Workers read layouts in advance while the player continues.
    [Fact]
    public void Nobody_gets_a_layout_that_another_is_still_reading()
    {
        _ = new TestHost();
        string[] paths = [.. Layouts.In("Match/Stage")];
        // Known layouts are dropped so that the four workers meet during the first reading.
        Layouts.Forget();
        ConcurrentBag<(string, int)> seen = [];
        Parallel.For(0, 4, _ =>
        {
            foreach (var path in paths) seen.Add((path, Layouts.Get(path).AllInChildren<Component>(inactive: true).Count));
        });
        // Four equal counts for a path collapse into one pair. With 10 paths, a single half-read
        // layout would give 11.
        Assert.Equal(paths.Length, seen.Distinct().Count());
    }

    [Fact]
    public void Every_picture_of_the_screens_can_be_read()
    {
        ConcurrentBag<string> faults = [];
        void Note(LogLevel level, string line)
        {
            if (level == LogLevel.Error && line.Contains("art/ui")) faults.Add(line);
        }
        Log.Written += Note;
        // Wait keeps each picture's errors inside the loop, while Note is still listening.
        Parallel.ForEach(ContentFiles.List("art/ui").Where(file => file.EndsWith(".svg")),
            file => Picture.From(file, ContentFiles.Read(file)!).Prepare(new(1)).Wait());
        Log.Written -= Note;
        Assert.Empty(faults);
    }

    [Fact]
    public void Every_dialog_knows_the_cross_of_its_frame()
    {
        _ = new TestHost();
        // Only an active cross that is a direct child of the dialog counts.
        var dead = Layouts.In("Dialog").Select(path => Layouts.Get(path).Get<DialogBase>()).OfType<DialogBase>()
            .Where(dialog => dialog.Object.Find("closeButton") is { Active: true } cross && cross.Parent == dialog.Object
                && !Holds(dialog, cross.Get<Button>()));
        Assert.Empty(dead.Select(dialog => dialog.GetType().Name));
    }

    static bool Holds(DialogBase dialog, Button? button)
    {
        // Reflection does not return private fields of base classes, so each class below
        // DialogBase is asked for its own.
        for (var type = dialog.GetType(); type != typeof(DialogBase); type = type.BaseType!)
            if (type.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
                .Any(field => field.FieldType == typeof(Button) && field.GetValue(dialog) == button)) return true;
        return false;
    }
}
