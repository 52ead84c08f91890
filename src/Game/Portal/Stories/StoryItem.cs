/*
 * Shows one episode as a row with place, texts and portrait, and plays it on tap. Set must run
 * before the button is tapped, because the handler reads the stored episode and onRead at that
 * moment.
 */
using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using static Quorvin.Model.Master.Episode;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A story: its first background, its title, and a button to read it.
public sealed class StoryItem : Component
{
    [Layout] readonly Text title = null!, description = null!;
    [Layout] readonly Button readButton = null!;
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly Portrait girl = null!;

    Episode? episode;
    Action? onRead;

    protected override void OnCreated() => readButton.OnOneClick(() =>
    {
        // Silences a voice line that is still playing, so that it doesn't run on into the story.
        AudioManager.I.StopVoice();
        StoryListReward.Dirarorev.Play(episode!.id, () => onRead?.Invoke());
    });

    /// <param name="onRead">Runs when the player has read it to the end.</param>
    public void Set(Episode episode, int profileId, Action? onRead)
    {
        (this.episode, this.onRead) = (episode, onRead);
        (title.Value, description.Value) = (episode.title, episode.description);
        // An episode without a first place leaves the background as it was.
        if (episode.FirstPlace is { } scene)
        {
            place.Place = scene.Place;
            place.SetTimeSlot(scene.Time);
        }
        // Only the person and the expression are replaced; the rest of the shot stays.
        girl.Shot = girl.Shot with { Person = PersonIds.Of(profileId), Expression = MoodOf(episode.Category) };
    }

    static string MoodOf(EpisodeCategoryEnum category) => category switch
    {
        EpisodeCategoryEnum.Awake => "serious",
        EpisodeCategoryEnum.Trouble => "sad",
        _ => "laugh",
    };

    public void SetButtonActive(bool active) => readButton.Object.Active = active;
}
