namespace Quorvin.Model;

public partial class PlayerSuccessStoryController : PlayerModelController<UserSuccessStory[]>
{
    /// Free skips left today.
    public int SkipFreeTicketAmount { get; set; }
    public int SkipFreeTicketDailyMax { get; set; }
}
