/*
 * Shows a chapter by the cover of its first story, and a story by the place it starts in and its
 * cast.
 */
using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The background and the characters of a story.
public sealed class StoryCover : Component
{
    [Layout] readonly SimpleBGController place = null!;

    /// The one with the most lines comes first.
    [Layout] readonly List<SmallFigure> girls = [];

    /// <summary>
    /// Takes the first matching stage in the order of the master data. A chapter without stages is
    /// shown like a missing episode.
    /// </summary>
    public void Show(OrivelleStairsChapter chapter) =>
        Show(Master.OrivelleStairsStoryStage.FirstOrDefault(story => story.chapterId == chapter.id) is { } first ? Master.Episode.Get(first.episodeId) : null);

    public void Show(Episode? episode)
    {
        if (episode?.FirstPlace is { } scene)
        {
            place.Place = scene.Place;
            place.SetTimeSlot(scene.Time);
        }
        // Never more than there are figures: with three figures and a cast of five, the last two
        // are dropped. Without an episode the cast is empty.
        var cast = episode?.Cast.Take(girls.Count).ToList() ?? [];
        girls.Fill(cast, (girl, role) => (girl.Person, girl.Outfit) = (role.Person, role.Outfit));
    }
}
