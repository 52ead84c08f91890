using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The stories of the league. Each comes by itself once, when it is reached.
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

    /// Ends when the screen below is to be seen again. Whoever leaves a story early has still read it.
    public static IEnumerator PlayOnce(Episode? episode)
    {
        if (episode == null || IsEpisodeAlreadyRead(episode.id)) yield break;
        SetFirstTimeEpisodeIdPlayed(episode.id);
        yield return Play(episode);
    }

    public static IEnumerator Play(Episode episode)
    {
        if (AudioManager.I.IsAnyVoicePlaying()) AudioManager.I.StopVoice();
        return DirarorevMainScene.PlayOver(new DirarorevParameter { File = episode.scriptName, Label = episode.startLabel, EnableSkipAll = true });
    }
}
