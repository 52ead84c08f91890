namespace Quorvin.LocalServer;

/// A run of a training story that was paid for, and hasn't ended yet.
public sealed class TrainingRun
{
    public int storyId;
    public string version = ""; // the version of its rules
    public StoryStartResponse start = new();
    public List<ulong> members = []; // in batting order
    public Supporter? supporter;
}
