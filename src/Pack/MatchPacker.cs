namespace Quorvin.Pack;

/// The server plays every match and every card game again, so it gets the unchanged scripts and their tables.
sealed class MatchPacker(SourceFiles sources, string output)
{
    public IEnumerable<Job> Jobs() => sources.Below("match", ".csv").Concat(sources.Below("scripts", ".lua")).Select(path =>
        new Job(path, [path], _ => Copy(path)) { Results = Language.All.Select(language => language.Data(path)) });

    void Copy(string path)
    {
        foreach (var language in Language.All) ResultFile.Write(Path.Combine(output, language.Data(path)), sources.Bytes(path));
    }
}
