using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Where a story begins, and those who are in it.
public sealed class StoryCover : Component
{
    [Layout] readonly SimpleBGController place = null!;

    /// Whoever has most to do is the first.
    [Layout] readonly List<SmallFigure> girls = [];

    public void Show(OrivelleStairsChapter chapter) =>
        Show(Master.OrivelleStairsStoryStage.FirstOrDefault(story => story.chapterId == chapter.id) is { } first ? Master.Episode.Get(first.episodeId) : null);

    public void Show(Episode? episode)
    {
        if (episode?.FirstPlace is { } scene)
        {
            place.Place = scene.Place;
            place.SetTimeSlot(scene.Time);
        }
        var cast = episode?.Cast.Take(girls.Count).ToList() ?? [];
        girls.Fill(cast, (girl, role) => (girl.Person, girl.Outfit) = (role.Person, role.Outfit));
    }
}
