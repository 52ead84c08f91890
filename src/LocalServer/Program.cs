using System.Globalization;
using Quorvin.LocalServer;

if (args is not ["--data", var folder])
{
    Console.Error.WriteLine("LocalServer --data FOLDER");
    return 2;
}
Directory.CreateDirectory(folder);
using var host = WebHost.Start(new(folder) { Language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja" ? "ja" : "en" });
Console.WriteLine(host.Address);
var ended = new ManualResetEventSlim();
Console.CancelKeyPress += (_, e) =>
{
    e.Cancel = true;
    ended.Set();
};
ended.Wait();
return 0;
