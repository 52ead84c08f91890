/*
 * Lists the stories from LeagueMatchEpisodes.Reached as playable rows, followed by at most one
 * locked row with the next condition. All rows are copies of one template.
 */
namespace Quorvin.Dialog;

/// The league stories that the player can read again, and the condition for the next one.
public sealed class LeagueMatchEpisodeListDialog : DialogBase<LeagueMatchEpisodeListDialog, LeagueMatchStatus>
{
    [Layout] readonly ScrollView scroll = null!;
    [Layout] readonly SceneObject contentTransform = null!;
    [Layout] readonly LeagueMatchEpisodeListItem listItemTemplate = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(Close);

    public override void Show(LeagueMatchStatus status)
    {
        var reached = LeagueMatchEpisodes.Reached(status);
        foreach (var episode in reached) Add().SetEpisode(episode);
        var conditions = Master.LeagueMatch.Get(status.LeagueMatchId)?.EpisodeConditions ?? [];
        // With no story reached, FindIndex gives -1, so the first condition is shown. When the
        // last condition's story is reached, ElementAtOrDefault gives null and no locked row
        // follows.
        int latest = conditions.FindIndex(condition => condition.episodeId == reached.LastOrDefault()?.id);
        if (conditions.ElementAtOrDefault(latest + 1) is { } next) Add().SetLocked(next.episodeConditionDescription);
        // The layout must include the new rows before the scroll position is set.
        World.Arranger.Rebuild(contentTransform);
        scroll.NormalizedPosition = new(0);
    }

    LeagueMatchEpisodeListItem Add() => listItemTemplate.Object.Copy<LeagueMatchEpisodeListItem>(contentTransform);
}
