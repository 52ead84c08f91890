using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The day of a training story on which a drama occurs.
[ServerTable("server/training-dramas.csv")]
public sealed class TrainingDrama : MasterRecord
{
    public int storyId;
    public int monthId;
    public int turn;
    public int episodeId; // 0 for one of the story's random dramas
}
