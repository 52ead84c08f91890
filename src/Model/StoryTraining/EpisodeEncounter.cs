namespace Quorvin.Model;

/// When a story occurs in a training run.
public class EpisodeEncounter
{
    public int monthId;
    public int turn;
    public int episodeId;
}
