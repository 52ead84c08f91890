using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame;

/// A drama that comes up in a training run.
public sealed record SuccessEvent(Episode Episode, DirarorevParameter DirarorevParameter)
{
    public Episode.EpisodeCategoryEnum EpisodeCategory => Episode.Category;
    public int EpisodeId => Episode.id;

    /// The player doesn't want to see it. What it brings, she has already.
    public bool Skip { get; set; }
}
