using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// On which day of a training story something happens.
[ServerTable("server/training-dramas.csv")]
public sealed class TrainingDrama : MasterRecord
{
    public int storyId;
    public int monthId;
    public int turn;
    public int episodeId; // 0 for one of the story's pool
}
