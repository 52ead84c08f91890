namespace Quorvin.LocalServer;

/// A run of a training story that has been paid for and waits for its end.
public sealed class TrainingRun
{
    public int storyId;
    public string version = ""; // of the rules by which it is played
    public StoryStartResponse start = new();
    public List<ulong> members = []; // in batting order
    public Supporter? supporter;
}
