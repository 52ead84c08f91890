/*
 * Finds the concrete dialog types by reflection, opens one after another in a world with a saved
 * school, and saves their pictures on numbered sheets. The query is lazy: the dialogs of a sheet
 * are opened, drawn and disposed of before those of the next. A dialog that throws is reported and
 * left out, and Close runs after each one, whether it opened or not.
 */
using System.Globalization;
using System.Reflection;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Manager;
using Quorvin.Scene;
using SkiaSharp;

namespace Quorvin.Workbench;

/// Draws all dialogs with the data of a school, nine on a sheet.
static class DialogSheets
{
    const int Rows = 3;
    /// <summary>
    /// Texts below SmallestText are printed, and so are those that run over their box by more than
    /// Tolerance.
    /// </summary>
    const float Scale = 0.6f, SmallestText = 16, Tolerance = 4;

    /// Also prints their names, texts that are small or too long, and dialogs that need other data.
    /// <param name="school">The game's data folder.</param>
    /// <param name="folder">The output folder.</param>
    /// <param name="names">Parts of the names of the dialogs to draw; empty for all.</param>
    public static void Draw(string school, string folder, string[] names)
    {
        var host = Enter(school);
        Directory.CreateDirectory(folder);
        var wanted = typeof(DialogBase).Assembly.GetTypes()
            .Where(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsAssignableTo(typeof(DialogBase)))
            .Where(type => names.Length == 0 || names.Any(type.Name.Contains)).OrderBy(type => type.Name, StringComparer.Ordinal);
        // OfType drops the null of a dialog that failed, so it leaves no gap: the sheet is filled
        // up with the next one that opens.
        foreach (var (sheet, some) in wanted.Select(Next).OfType<SKImage>().Chunk(PictureSheet.Columns * Rows).Index())
        {
            string file = Path.Combine(folder, $"{sheet:D2}.png");
            PictureSheet.Save(some, file);
            foreach (var picture in some) picture.Dispose();
            Console.WriteLine($"So far: {file}");
        }

        SKImage? Next(Type type)
        {
            if (SceneManager.I.CurrentScene is not MyPageScene) host = Enter(school);       // some dialogs open another screen
            return PictureOf(host, type);
        }
    }

    static TestHost Enter(string school)
    {
        var host = SizedHost.New();
        Stage.Open($"Saved {school}");
        host.Seconds(Exhibits.SecondsOf("Saved"));
        return host;
    }

    static SKImage? PictureOf(TestHost host, Type type)
    {
        try
        {
            Open(host, type);
            Console.WriteLine(type.Name);
            // This and the picture need the dialog in front. Both are done before the finally
            // block closes it.
            PrintPoorTexts();
            return host.Picture(Scale);
        }
        catch (Exception e)
        {
            // An error inside Show arrives wrapped, because Show is called by reflection; the base
            // exception has the message that helps.
            Console.WriteLine($"{type.Name} needs more: {e.GetBaseException().Message}");
            return null;
        }
        finally
        {
            Close(host);
        }
    }

    static void Open(TestHost host, Type type)
    {
        var dialog = DialogManager.ShowDialog(type);
        // A dialog that takes an argument implements IArgumentedDialog with the type of it. For
        // the others, ShowDialog is enough.
        var told = Array.Find(type.GetInterfaces(), one => one.IsGenericType && one.GetGenericTypeDefinition() == typeof(IArgumentedDialog<>));
        if (told?.GetGenericArguments() is [var argument])
        {
            // The parameter's name goes to Samples along with the type. It stays empty if the
            // class has no public Show with this argument, but the call through the interface
            // works even then.
            string name = type.GetMethod("Show", [argument])?.GetParameters()[0].Name ?? "";
            told.GetMethod("Show")!.Invoke(dialog, [Samples.Of(argument, name)]);
        }
        host.Seconds(1.5f);
    }

    // A dialog that couldn't open may also fail to close.
    static void Close(TestHost host)
    {
        // Up to three tries, with a pause after a successful one. Exceptions of other types end
        // the run.
        for (int i = 0; i < 3; i++)
        {
            try
            {
                DialogManager.CloseAll();
                host.Seconds(0.3f);
                return;
            }
            catch (Exception e) when (e is TargetInvocationException or AggregateException or NullReferenceException) { }
        }
    }

    static void PrintPoorTexts()
    {
        foreach (var text in DialogManager.FrontDialog?.Object.AllInChildren<Text>() ?? [])
        {
            // Skips texts that can't be seen: inactive, empty or without width.
            if (!text.Object.ActiveInTree || text.Value == "" || text.Rect.Width <= 0) continue;
            float over = text.OverflowIn(text.Rect.Size);
            if (text.ShownSize < SmallestText || over > Tolerance)
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"    {text.ShownSize:0.#} px{(over > Tolerance ? $", {over:0} too long" : "")}: {text.Object.Path} {text.Value.ReplaceLineEndings("|")}"));
        }
    }
}
