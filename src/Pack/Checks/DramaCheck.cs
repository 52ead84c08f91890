/*
 * Makes one job for each script, in which a new DramaReader does the checking. The people and the
 * sounds are loaded when a reader first needs them and then shared by the rest.
 */
using Quorvin.Characters;

namespace Quorvin.Pack;

/// Reads the dramas like the game, and checks everything that they refer to.
sealed class DramaCheck(SourceFiles sources)
{
    static readonly string[] People = ["art/characters/characters.json", "art/characters/others.json", "story/guests.json"];

    readonly Lazy<IReadOnlyDictionary<string, Person>> people =
        new(() => new CharacterKit(path => sources.Has(path) ? new MemoryStream(sources.Bytes(path)) : null).People);

    readonly Lazy<HashSet<string>> cues = new(() => SoundCheck.Cues(sources));

    /// <summary>
    /// The English texts are an input too, because the reader checks them with the script.
    /// </summary>
    public IEnumerable<Job> Jobs() => DramaPacker.Scripts(sources).Select(script =>
        new Job($"drama {script}", [script, Path.ChangeExtension(script, ".en.csv"), .. People, .. SoundCheck.Sheets(sources)],
            faults => new DramaReader(sources, people.Value, cues.Value, script, faults).Check()));
}
