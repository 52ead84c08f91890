/*
 * Shows one story of a card as a row, and opens dialogs about its unlock condition or the skill
 * behind it. Set fills the row and wraps the caller's callback so that it receives the row itself;
 * PortalStoryView uses this to report the reading and then calls MarkAsRead. The read state has no
 * field of its own: AlreadyRead asks whether receivedObject is active.
 */
using Quorvin.Model.Master;
using static Quorvin.Model.Master.Episode;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A story of a card, with its reward, or with the condition that unlocks it.
public sealed class CharacterStoryItem : Component
{
    [Layout] readonly StoryItem storyItem = null!;
    [Layout] readonly Button openButton = null!, troubleButton = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIcon = null!;
    [Layout] readonly SceneObject receivedObject = null!;

    CharacterStory.Story? characterStory;

    public int StoryId => characterStory?.id ?? 0;
    public CharacterStory.Reward? Reward => characterStory?.reward;
    public bool AlreadyRead => receivedObject.Active;

    string UnlockCondition
    {
        get
        {
            // The category is part of the text key, as in EpisodeUnlockConditionTrouble; without a
            // story or episode, Unknown takes its place.
            string key = $"EpisodeUnlockCondition{characterStory?.Episode?.Category ?? EpisodeCategoryEnum.Unknown}";
            // A story that belongs to a memorial link puts the link's type and level into the
            // text.
            return Master.CharacterMemorialLinkEpisode.FirstOrDefault(scene => scene.episodeId == StoryId) is { } scene
                ? Localize.I.Format(key, scene.Bond?.LinkType.TypeText(), scene.level) : Localize.I.Get(key);
        }
    }

    protected override void OnCreated()
    {
        openButton.OnOneClick(() => OkCancelDialog.OpenSimpleDialog(Localize.I.Get("EpisodeUnlockCondition"), UnlockCondition));
        troubleButton.OnOneClick(ExplainTrouble);
        giftableObjectIcon.RegisterItemDetailPopup();
    }

    public void Set(CharacterStory.Story story, int profileId, Action<CharacterStoryItem> onRead)
    {
        characterStory = story;
        // The episode must exist; PortalStoryView passes stories whose episode has a script.
        storyItem.Set(story.Episode!, profileId, () => onRead(this));
        storyItem.SetButtonActive(!story.Locked);
        openButton.Object.Active = story.Locked;
        troubleButton.Object.Active = story.Episode!.Category == EpisodeCategoryEnum.Trouble;
        if (story.reward is { } reward) giftableObjectIcon.SetGiftItem(reward.giftableType, (int)reward.giftableId, (int)reward.quantity);
        MarkAsRead(story.AlreadyRead);
    }

    public void MarkAsRead(bool read) => (giftableObjectIcon.Object.Active, receivedObject.Active) = (!read, read);

    void ExplainTrouble()
    {
        // The skill is found by the story tied to its level-up, then its words by the skill's id.
        // If either row is missing, the press logs an error and opens no dialog.
        if (Master.Skill.FirstOrDefault(skill => skill.onLevelUpEpisodeId == characterStory!.episodeId) is not { } skill)
            Log.Error($"No skill grows with the story {characterStory!.episodeId}");
        else if (Master.SkillWorry.FirstOrDefault(row => row.skillId == skill.id) is not { } worry) Log.Error($"The skill {skill.id} has no words");
        else OkCancelDialog.OpenSimpleDialog(skill.title, worry.description);
    }
}
