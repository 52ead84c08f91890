using System.Diagnostics;
using Quorvin.Pack;

if (args is not [var content, var output])
{
    Console.Error.WriteLine("Pack CONTENT OUTPUT");
    return 2;
}
// Some pictures are drawn as in the game, which remembers things. What somebody plays on this machine stays untouched.
DataFolder.Root = $"{output}.data";
var watch = Stopwatch.StartNew();
var faults = new Packer(content, output).Run();
foreach (var fault in faults) Console.WriteLine(fault with { File = Path.GetRelativePath(".", Path.Combine(content, fault.File)) });
Console.WriteLine($"Content packed in {watch.ElapsedMilliseconds} ms");
return faults.Count == 0 ? 0 : 1;
