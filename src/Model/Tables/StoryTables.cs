namespace Quorvin.Model;

// Tables of stories and their training that are looked up by id only.

[MasterTable("character_story_extra_stories")]
public class MasterCharacterStoryExtraStoryController : SOTableController<Master.CharacterStoryExtraStory, Master.CharacterStoryExtraStoryContainer>;

[MasterTable("episodes")]
public class MasterEpisodeController : SOTableController<Master.Episode, Master.EpisodeContainer>;

[MasterTable("success_planning_cards")]
public class MasterSuccessPlanningCardController : SOTableController<Master.SuccessPlanningCard, Master.SuccessPlanningCardContainer>;
