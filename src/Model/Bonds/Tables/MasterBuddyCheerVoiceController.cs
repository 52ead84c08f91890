using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("buddy_cheer_voices")]
public class MasterBuddyCheerVoiceController : SOTableController<BuddyCheerVoice, BuddyCheerVoiceContainer>
{
    /// In either order; the voices called "primary" are those of the girl who is asked for first.
    public BuddyCheerVoice? GetById(int primary, int secondary, bool atBat) =>
        ObjectList.Select(voice => voice.GetBuddy(primary, secondary, atBat)).FirstOrDefault(voice => voice != null);
}
