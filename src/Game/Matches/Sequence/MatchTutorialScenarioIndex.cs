namespace Quorvin.Match.Game.Sequence;

/// The steps of the scripts at which the first match explains something.
public sealed class MatchTutorialScenarioIndex : DataLibrary<MatchTutorialScenarioIndex>, IDataLibrary
{
    public const int Never = -1;

    public static string Path => "Match/MatchTutorialScenarioIndex";

    public List<ScenarioIndex> scenarioIndex = [];

    public sealed class ScenarioIndex
    {
        public int id;
        public string key = "";
        public int index; // steps of the simulator
    }

    public int GetIndex(string key) => scenarioIndex.Find(moment => moment.key == key)?.index ?? Never;
}
