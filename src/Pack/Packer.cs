/*
 * Runs the steps of packing in order, and skips them all if neither the content nor the program
 * has changed. Run compares a stamp and calls Work, which shares one Ledger among three stages:
 * checks and first results, then jobs that can build on those results, then the assets. A stage
 * begins only if there are no mistakes so far.
 */
namespace Quorvin.Pack;

/// Checks the content and prepares it for the game and its server: "data" is for the server, and "assets" is what the server
/// delivers, each once for every language.
public sealed class Packer
{
    readonly SourceFiles sources;
    readonly Ledger ledger;
    readonly string output;

    public Packer(string content, string output)
    {
        this.output = output;
        Directory.CreateDirectory(output);
        sources = new(content);
        ledger = new(sources, output);
        // This is static, so it holds for the whole process, and constructing another Packer
        // replaces it.
        ContentFiles.Sources = [new ContentFolder(content)];
    }

    /// Returns the mistakes. If there are any, the old assets are kept.
    public IReadOnlyList<Fault> Run()
    {
        string done = Path.Combine(output, "done"), state = $"{sources.State} {string.Join(' ', Programs.Select(type => type.Module.ModuleVersionId))}";
        if (File.Exists(done) && File.ReadAllText(done) == state) return [];
        // Without the stamp, a run that breaks off or finds mistakes is repeated next time, even
        // if nothing changes.
        File.Delete(done);
        var faults = Work();
        if (faults.Count == 0) File.WriteAllText(done, state);
        return faults.Sorted();
    }

    /// <summary>
    /// The types only stand for their modules, whose ids are part of the stamp.
    /// </summary>
    static readonly Type[] Programs =
        [typeof(Packer), typeof(LocalServer.GameServer), typeof(GameDefine), typeof(Manager.ResourceManager), typeof(Component)];

    Faults Work()
    {
        var faults = new Faults();
        ledger.Load();
        var layouts = new LayoutFiles(sources, ledger);
        // The jobs of one call run in parallel, so none may read what another in the same list
        // writes.
        ledger.Run(
        [
            .. new TablePacker(sources, output).Jobs(),
            .. new RecordPacker(sources, output).Jobs(),
            .. new MatchPacker(sources, output).Jobs(),
            .. new DramaPacker(sources, output).Jobs(),
            .. new SkitPacker(sources, output).Jobs(),
            .. new BirthdayPacker(sources, output).Jobs(),
            .. new TownPacker(sources, output).Jobs(),
            .. new DramaCheck(sources).Jobs(),
            .. LayoutCheck.Jobs(layouts),
            new ReferenceCheck(sources).Job(),
            new TextCheck(sources).Job(),
            new SoundCheck(sources).Job(),
            new PageCheck(sources).Job(),
            new CardCheck(sources).Job(),
            new UniformCheck(sources).Job(),
        ], faults);
        if (faults.Count == 0) ledger.Run(
            [
                .. new TutorialPacker(sources, output).Jobs(),
                .. new NewcomerPacker(sources, output).Jobs(),
                .. new WebPacker(sources, layouts, output).Jobs(),
                .. new VoicePacker(sources, output).Jobs(),
                .. new IconPacker(sources, output).Jobs(),
                .. new RuleCheck(sources, output).Jobs(),
            ], faults);
        if (faults.Count == 0) PackAssets(faults);
        // Saved even with mistakes, so that jobs that succeeded aren't repeated. Failed ones are
        // missing from the ledger and report their mistakes again.
        ledger.Save();
        return faults;
    }

    void PackAssets(Faults faults)
    {
        // The array keeps the same packers for the results, the jobs and Finish; a bare query
        // would create new ones each time.
        var packers = Language.All.Select(language => new AssetPacker(sources, output, language)).ToArray();
        // The ledger knows the results of the earlier stages by now, but the jobs of these packers
        // haven't run yet, so their results must be passed in or they would be deleted.
        ledger.DeleteLeftovers(packers.SelectMany(packer => packer.Results));       // done before the bundles include them
        if (ledger.Run(packers.SelectMany(packer => packer.Jobs()).DistinctBy(job => job.Name), faults) == 0) return;
        foreach (var packer in packers) packer.Finish();
    }
}
