namespace Quorvin.Pack;

/// Checks the content and prepares it for the game and its server: "data" is what the server reads, "assets" what it
/// hands out, each once for every language.
public sealed class Packer
{
    readonly SourceFiles sources;
    readonly Ledger ledger;
    readonly string output;

    public Packer(string content, string output)
    {
        this.output = output;
        sources = new(content);
        ledger = new(sources, output);
        ContentFiles.Sources.Clear();
        ContentFiles.Sources.Add(new ContentFolder(content));
    }

    /// The mistakes found. With any, the former assets stay as they are.
    public IReadOnlyList<Fault> Run()
    {
        var faults = new Faults();
        Directory.CreateDirectory(output);
        ledger.Load();
        ledger.Run(
        [
            .. new TablePacker(sources, output).Jobs(),
            .. new RecordPacker(sources, output).Jobs(),
            .. new DramaPacker(sources, output).Jobs(),
            .. new LayoutCheck(sources).Jobs(ledger),
            new ReferenceCheck(sources).Job(),
            new TextCheck(sources).Job(),
        ], faults);
        if (faults.Count == 0) PackAssets(faults);
        ledger.Save();
        return faults.Sorted();
    }

    void PackAssets(Faults faults)
    {
        var packers = Language.All.Select(language => new AssetPacker(sources, output, language)).ToArray();
        if (ledger.Run(packers.SelectMany(packer => packer.Jobs()).DistinctBy(job => job.Name), faults) == 0) return;
        foreach (var packer in packers) packer.Finish();
    }
}
