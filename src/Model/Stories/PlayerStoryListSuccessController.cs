namespace Quorvin.Model;

public partial class PlayerStoryListSuccessController : PlayerModelController<StoryListSuccess.ChapterList>;
