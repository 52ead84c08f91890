using Quorvin.Dirarorev;
using Quorvin.Model.Master;

namespace Quorvin;

/// What the script of an episode tells before it is played.
public static class EpisodeScripts
{
    const string Background = "prefabBG", Folder = "Episode/Prefab/BG_";

    extension(Episode episode)
    {
        /// Without one, the log says so.
        public bool HasScript => ResourceManager.I.LoadObject<string>(episode.scriptName) is { Length: > 0 };

        /// Where it begins, and at what time of day. Null when it begins in the dark.
        public (string Place, CommonDef.BackgroundTimeSlot Time)? FirstPlace
        {
            get
            {
                var first = (ResourceManager.I.LoadObject<string>(episode.scriptName) ?? "").Split('\n').FirstOrDefault(line => line.StartsWith(Background, StringComparison.Ordinal));
                if (first == null || CommandLine.Parse(first) is not { } command) return null;
                var arguments = new Arguments(command.Arguments);
                return (arguments.Path("file").Replace(Folder, "").Replace('_', '-'), (CommonDef.BackgroundTimeSlot)arguments.Int("backgroundTime"));
            }
        }
    }
}
