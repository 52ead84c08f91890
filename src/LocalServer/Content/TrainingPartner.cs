using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// On which day of a training story somebody joins the practice. Who of its partners that is, a lot decides.
[ServerTable("server/training-partners.csv")]
public sealed class TrainingPartner : MasterRecord
{
    public int storyId;
    public int monthId;
    public int turn;
    public int duration;
    public int partner; // in the table of her levels
    public int profile;
    public int colour; // from 1, as cards count
}
