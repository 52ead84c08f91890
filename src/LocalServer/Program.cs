/*
 * Runs the server on the folder from the command line, prints its address and each mail's text,
 * and waits for Ctrl+C.
 */
using Quorvin.LocalServer;

if (args is not ["--data", var folder])
{
    Console.Error.WriteLine("LocalServer --data FOLDER");
    return 2;
}
using var host = WebHost.Start(new(folder));
host.Server.Mailed += mail => Console.WriteLine(mail.Text);
host.Server.WarmUp();
Console.WriteLine(host.Address);
var ended = new ManualResetEventSlim();
Console.CancelKeyPress += (_, e) =>
{
    // Otherwise the process would end at once, without disposing the host.
    e.Cancel = true;
    ended.Set();
};
ended.Wait();
return 0;
