using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The day of a training story on which a partner joins. Which of the story's partners that is, is random.
[ServerTable("server/training-partners.csv")]
public sealed class TrainingPartner : MasterRecord
{
    public int storyId;
    public int monthId;
    public int turn;
    public int duration;
    public int partner; // her row in the table of levels
    public int profile;
    public int color; // starts at 1, as for cards
}
