namespace Quorvin.Model.Master;

[MasterTable("character_story_extra_stories")]
public class CharacterStoryExtraStory : MasterRecord
{
    public enum ExtraStoryType { Episode, Skit }

    public int characterProfileId;
    public string title = "";
    public int storyType;
    public int episodeId; // or the id of a skit
    public int priority;

    public Episode? Episode => storyType == (int)ExtraStoryType.Episode ? Manager.Master.Episode.Get(episodeId) : null;

    /// Whether the story tells what happens in this step of an errand.
    public bool TellsOf(QuestStep step) =>
        step.questEventId == episodeId && step.EventType == (SkitId != 0 ? QuestStep.QuestEventType.Skit : QuestStep.QuestEventType.Dirarorev);

    /// 0 for other stories.
    public int SkitId => storyType == (int)ExtraStoryType.Skit ? episodeId : 0;
}
