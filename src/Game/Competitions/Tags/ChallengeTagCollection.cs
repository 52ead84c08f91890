using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The tags that the player has chosen for a tournament. What she changes counts at once, and is stored when she says so.
public sealed class ChallengeTagCollection
{
    public bool isSkipTagStatus; // the match doesn't begin with the choice of tags
    public List<int> ids = [];

    List<CompetitionChallengeTag>? tags;
    bool? skip;

    /// Grows with every change.
    [JsonIgnore] public int Version { get; private set; }

    [JsonIgnore] public IReadOnlyList<CompetitionChallengeTag> Tags => Cache;
    [JsonIgnore] public bool IsSkipTagStatus { get => skip ?? isSkipTagStatus; set => skip = value; }

    // A tag that is gone counts for nothing.
    List<CompetitionChallengeTag> Cache => tags ??= [.. ids.Select(Master.CompetitionChallengeTag.Get).OfType<CompetitionChallengeTag>()];

    public void SaveCache() => (isSkipTagStatus, ids) = (IsSkipTagStatus, [.. Cache.Select(tag => tag.id)]);

    /// Back to what is stored.
    public void ResetCache() => Change(() => (tags, skip) = (null, null));

    public void Clear() => Change(Cache.Clear);

    public void DeleteTag(CompetitionChallengeTag tag) => Change(() => Cache.RemoveAll(other => other.id == tag.id));

    /// The free place behind the last takes a new one; an empty tag clears a place.
    public void SetTag(int index, CompetitionChallengeTag tag) => Change(() =>
    {
        if (index < Cache.Count) Cache.RemoveAt(index);
        if (!tag.IsEmpty()) Cache.Insert(Math.Min(index, Cache.Count), tag);
    });

    /// Those that stay keep their places.
    public void SetTags(IReadOnlyCollection<CompetitionChallengeTag> chosen) => Change(() =>
        tags = [.. Cache.Where(tag => chosen.Any(other => other.id == tag.id)), .. chosen.Where(tag => !Cache.Exists(other => other.id == tag.id))]);

    void Change(Action change)
    {
        change();
        Version++;
    }
}
