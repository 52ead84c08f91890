/*
 * Maps a girl's profile id to the episode in which she joined, through a list of id pairs.
 */
namespace Quorvin.Scene;

/// How the first girls joined the club.
public sealed class CharacterJoinEpisodeLibrary : DataLibrary<CharacterJoinEpisodeLibrary>, IDataLibrary
{
    public static string Path => "Portal/Data/CharacterJoinEpisodeLibrary";

    public List<Episode> episodes = [];

    /// <summary>
    /// The first entry for the profile wins. Null when the list has none for her.
    /// </summary>
    public Model.Master.Episode? GetJoinEpisode(int profileId) =>
        episodes.Find(episode => episode.profileId == profileId) is { } found ? Master.Episode.Get(found.episodeId) : null;

    public sealed class Episode
    {
        public int profileId;
        public int episodeId;
    }
}
