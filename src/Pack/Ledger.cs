using System.Text;

namespace Quorvin.Pack;

/// Remembers the sources of each job, so that a build only repeats what has changed.
sealed class Ledger(SourceFiles sources, string output)
{
    readonly string file = Path.Combine(output, "ledger");
    readonly Dictionary<string, string> known = [];
    readonly HashSet<string> results = [];

    public void Load()
    {
        if (!File.Exists(file)) return;
        var lines = File.ReadAllLines(file);
        if (lines is [var packer, ..] && packer == sources.Packer)
            foreach (var line in lines.Skip(1))
                if (line.Split('\t') is [var name, var state]) known[name] = state;
    }

    /// Runs the jobs that are due and returns their number. A job with mistakes stays due.
    public int Run(IEnumerable<Job> jobs, Faults faults)
    {
        var due = new List<(Job Job, string State)>();
        foreach (var job in jobs)
        {
            results.UnionWith(job.Results);
            string state = StateOf(job);
            if (known.GetValueOrDefault(job.Name) == state && job.Results.All(Exists)) continue;
            known.Remove(job.Name);
            due.Add((job, state));
        }
        Parallel.ForEach(due, work =>
        {
            var own = new Faults();
            foreach (var result in work.Job.Results) Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(output, result))!);
            try { work.Job.Work(own); }
            catch (Exception e) { own.Add(work.Job.Name, 1, $"{e}"); }      // otherwise the results of the other jobs would be lost
            faults.Add(own.Sorted());
            if (own.Count == 0) lock (known) known[work.Job.Name] = work.State;
        });
        return due.Count;
    }

    /// Deletes files that no job creates any more, because the server would still deliver them.
    /// <param name="others">Other files to keep, besides the results of the jobs so far.</param>
    public void DeleteLeftovers(IEnumerable<string> others)
    {
        results.UnionWith(others);
        foreach (string folder in Directory.GetDirectories(output))
            foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
                if (!results.Contains(Path.GetRelativePath(output, file).Replace('\\', '/'))) File.Delete(file);
    }

    /// Returns the stored result of <paramref name="look"/> until the sign changes.
    public string Recall(string name, string sign, Func<string> look)
    {
        string found = known.GetValueOrDefault(name) is { } kept && kept.StartsWith($"{sign} ", StringComparison.Ordinal) ? kept[(sign.Length + 1)..] : look();
        known[name] = $"{sign} {found}";
        return found;
    }

    public void Save() => File.WriteAllLines(file, known.Select(entry => $"{entry.Key}\t{entry.Value}").Prepend(sources.Packer));

    bool Exists(string result) => File.Exists(Path.Combine(output, result));

    string StateOf(Job job)
    {
        var text = new StringBuilder(job.Variant);
        foreach (var source in job.Sources) text.Append('\n').Append(source).Append(' ').Append(sources.Mark(source));
        return SourceFiles.Digest(text.ToString());
    }
}
