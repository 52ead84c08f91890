using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterBuddyCheerVoiceController : Table<BuddyCheerVoice>
{
    /// In either order; the voices called "primary" are those of the girl who is asked for first.
    public BuddyCheerVoice? GetById(int primary, int secondary, bool atBat) =>
        ObjectList.Select(voice => voice.GetBuddy(primary, secondary, atBat)).FirstOrDefault(voice => voice != null);
}
