using System.Diagnostics;
using Quorvin.Pack;

if (args is not [var content, var output])
{
    Console.Error.WriteLine("Pack CONTENT OUTPUT");
    return 2;
}
var watch = Stopwatch.StartNew();
DataFolder.Root = Directory.CreateTempSubdirectory("quorvin-pack").FullName;      // some pictures are drawn by the game, which stores data
var faults = new Packer(content, output).Run();
DataFolder.Delete();
// In the format of compilers, so that editors can jump to the line.
foreach (var fault in faults) Console.WriteLine($"{Path.GetFullPath(fault.File, Path.GetFullPath(content))}({fault.Line}): error : {fault.What}");
Console.WriteLine($"Content packed in {watch.ElapsedMilliseconds} ms");
return faults.Count == 0 ? 0 : 1;
