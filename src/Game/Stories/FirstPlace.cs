using Quorvin.Model.Master;

namespace Quorvin.Dirarorev;

/// Where a drama begins, and at what time of day.
public static class FirstPlace
{
    const string Folder = "Episode/Prefab/BG_", Command = "prefabBG";

    /// Null for a drama without a script, or one in the dark.
    public static (string Place, CommonDef.BackgroundTimeSlot Time)? Of(Episode episode)
    {
        string script = ResourceManager.I.LoadObject<string>(episode.scriptName) ?? "";
        if (script.Split('\n').FirstOrDefault(line => line.StartsWith(Command, StringComparison.Ordinal)) is not { } line || CommandLine.Parse(line) is not { } command) return null;
        var arguments = new Arguments(command.Arguments);
        return (arguments.Path("file").Replace(Folder, "").Replace('_', '-'), (CommonDef.BackgroundTimeSlot)arguments.Int("backgroundTime"));
    }
}
