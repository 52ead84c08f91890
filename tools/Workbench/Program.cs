using System.Globalization;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Workbench;

DataFolder.Root = Path.Combine(Path.GetTempPath(), "quorvin-workbench");       // what somebody plays stays untouched
if (args.Contains("--english")) Localize.I.SetLanguage("English");
try
{
    switch (args.Where(a => a != "--english").ToArray())
    {
        case ["picture", var name, var file, .. var taps]: Stage.Draw(name, file, taps); return 0;
        case ["show", var name]: Show.Run(name); return 0;
        case ["bench"]: return Bench.All();
        case ["bench", var name, var seconds]: return Bench.Run(name, double.Parse(seconds, CultureInfo.InvariantCulture));
    }
}
catch (Exception e) when (e is NoScreenException or FileNotFoundException or LayoutException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
Console.WriteLine("""
    picture NAME FILE.png [BUTTON...]   draws a layout such as Common/PrimaryButton or Scene/Home, after taps on the named buttons
    show NAME                           shows it in a window and follows its files while they are edited
    bench [NAME SECONDS]                prints frame times, allocation and start-up time; without a name of three typical screens

    --english                           in English instead of Japanese
    """);
return 2;
