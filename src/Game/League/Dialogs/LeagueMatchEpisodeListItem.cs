/*
 * Presents one row in one of two states: a story that can be played, or the text of a condition.
 * SetEpisode or SetLocked chooses the state, and Show switches between the two buttons.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// A league story, or the condition for unlocking it.
public sealed class LeagueMatchEpisodeListItem : Component
{
    [Layout] readonly Button playButton = null!;
    [Layout] readonly SceneObject disableButton = null!, newMark = null!;
    [Layout] readonly Text titleText = null!, conditionDescription = null!;

    public Episode? EpisodeMaster { get; private set; }

    protected override void OnCreated() => playButton.OnOneClick(() =>
    {
        // A locked row has no episode.
        if (EpisodeMaster is not { } episode) return;
        // Play stores the story as read, but nothing sets this row again, so the mark is hidden
        // here.
        newMark.Active = false;
        SceneManager.I.CurrentScene!.Run(LeagueMatchEpisodes.Play(episode));
    });

    public void SetEpisode(Episode episode)
    {
        EpisodeMaster = episode;
        titleText.Value = episode.title;
        newMark.Active = !LeagueMatchEpisodes.IsEpisodeAlreadyRead(episode.id);
        Show(open: true);
    }

    public void SetLocked(string condition)
    {
        conditionDescription.Value = condition;
        Show(open: false);
    }

    void Show(bool open) => (playButton.Object.Active, disableButton.Active) = (open, !open);
}
