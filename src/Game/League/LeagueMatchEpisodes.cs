using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The stories of the league. One is shown automatically at the end of a set, others are added to the list.
static class LeagueMatchEpisodes
{
    const string EpisodeIdPlayedKey = "LeagueMatchFirstTimeEpisodeId";

    public static List<string> GetFirstTimeEpisodeIdPlayed() =>
        [.. Preferences.GetString(EpisodeIdPlayedKey).Split(',', StringSplitOptions.RemoveEmptyEntries)];

    public static bool IsEpisodeAlreadyRead(int episodeId) => GetFirstTimeEpisodeIdPlayed().Contains($"{episodeId}");

    public static void SetFirstTimeEpisodeIdPlayed(int episodeId)
    {
        if (IsEpisodeAlreadyRead(episodeId)) return;
        Preferences.SetString(EpisodeIdPlayedKey, string.Join(',', GetFirstTimeEpisodeIdPlayed().Append($"{episodeId}")));
        Preferences.Save();
    }

    /// In the order of the levels.
    public static List<Episode> Reached(LeagueMatchStatus status)
    {
        if (status is not { LevelMaster: { } level, SetMaster: { } set }) return [];
        List<int> ids =
        [
            .. Master.LeagueMatchLevel.GetLeagueLevels(level.leagueMatchId).Where(below => below.level < level.level).SelectMany(below => below.Episodes),
            level.firstTimeEpisodeId,
            .. level.Sets.Where(before => before.order < set.order).SelectMany(before => new[] { before.firstTimeEpisodeId, before.clearEpisodeId }),
            status.NeedDraw ? 0 : set.firstTimeEpisodeId,
        ];
        return [.. ids.Select(Master.Episode.Get).OfType<Episode>()];
    }

    /// Ends when the screen below is visible again. A story counts as read even if the player leaves it early.
    public static IEnumerator PlayOnce(Episode? episode)
    {
        if (episode == null || IsEpisodeAlreadyRead(episode.id)) yield break;
        yield return Play(episode);
    }

    public static IEnumerator Play(Episode episode)
    {
        SetFirstTimeEpisodeIdPlayed(episode.id);
        if (AudioManager.I.IsAnyVoicePlaying()) AudioManager.I.StopVoice();
        return DirarorevMainScene.PlayOver(new DirarorevParameter { File = episode.scriptName, Label = episode.startLabel, EnableSkipAll = true });
    }
}
