namespace Quorvin.Dialog;

/// The stories of the league that were reached, to be read again, and what opens the next one.
public sealed class LeagueMatchEpisodeListDialog : DialogBase<LeagueMatchEpisodeListDialog, LeagueMatchStatus>
{
    [Layout] readonly ScrollView scroll = null!;
    [Layout] readonly SceneObject contentTransform = null!;
    [Layout] readonly LeagueMatchEpisodeListItem listItemTemplate = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(Close);

    public override void Show(LeagueMatchStatus status)
    {
        var reached = EpisodesUntil(status).Where(id => id > 0).ToList();
        foreach (int id in reached) Add().SetEpisode(Master.Episode.Get(id));
        var conditions = Master.LeagueMatch.Get(status.LeagueMatchId)?.EpisodeConditions ?? [];
        int latest = conditions.FindIndex(condition => condition.episodeId == reached.LastOrDefault());
        if (conditions.ElementAtOrDefault(latest + 1) is { } next) Add().SetLocked(next.episodeConditionDescription);
        World.Arranger.Rebuild(contentTransform);
        scroll.NormalizedPosition = new(0);
    }

    static IEnumerable<int> EpisodesUntil(LeagueMatchStatus status)
    {
        if (status is not { LevelMaster: { } level, SetMaster: { } set }) return [];
        return
        [
            .. Master.LeagueMatchLevel.GetLeagueLevels(level.leagueMatchId).Where(below => below.level < level.level).SelectMany(below => below.Episodes),
            level.firstTimeEpisodeId,
            .. level.Sets.Where(before => before.order < set.order).SelectMany(before => new[] { before.firstTimeEpisodeId, before.clearEpisodeId }),
            status.NeedDraw ? 0 : set.firstTimeEpisodeId,
        ];
    }

    LeagueMatchEpisodeListItem Add() => listItemTemplate.Object.Copy<LeagueMatchEpisodeListItem>(contentTransform);
}
