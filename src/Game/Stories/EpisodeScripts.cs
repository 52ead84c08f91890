using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;

namespace Quorvin;

/// Information about an episode from its script, without playing it.
public static class EpisodeScripts
{
    const string Background = "prefabBG", Folder = "Episode/Prefab/BG_", Entrance = "chara ";

    extension(Episode episode)
    {
        /// Missing scripts are logged.
        public bool HasScript => ResourceManager.I.LoadObject<string>(episode.scriptName) is { Length: > 0 };

        /// The first background with its time of day. Null when the episode begins in the dark.
        public (string Place, CommonDef.BackgroundTimeSlot Time)? FirstPlace
        {
            get
            {
                if (Lines(episode).FirstOrDefault(line => line.StartsWith(Background, StringComparison.Ordinal)) is not { } first
                    || ArgumentsOf(first) is not { } arguments) return null;
                return (arguments.Path("file").Replace(Folder, "").Replace('_', '-'), (CommonDef.BackgroundTimeSlot)arguments.Int("backgroundTime"));
            }
        }

        /// The characters in their clothes. The one with the most lines comes first.
        public IEnumerable<Shot> Cast
        {
            get
            {
                string[] lines = Lines(episode);
                return from line in lines
                       where line.StartsWith(Entrance, StringComparison.Ordinal)
                       let arguments = ArgumentsOf(line)
                       group arguments by arguments.Path("target") into entrances
                       orderby lines.Count(line => line.Contains($"target={entrances.Key},", StringComparison.Ordinal)) descending
                       let first = entrances.First()
                       select ScriptedShot.Of(first.Int("charaId"), first.Path("bodyId"), first.Path("faceId"));
            }
        }
    }

    static string[] Lines(Episode episode) => (ResourceManager.I.LoadObject<string>(episode.scriptName) ?? "").Split('\n');

    static Arguments? ArgumentsOf(string line) => CommandLine.Parse(line) is { } command ? new(command.Arguments) : null;
}
