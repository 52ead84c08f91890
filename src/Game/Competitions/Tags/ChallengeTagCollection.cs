using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The tags that the player has chosen for a tournament. Changes take effect at once, but are saved only when she confirms.
public sealed class ChallengeTagCollection
{
    public bool isSkipTagStatus; // the choice of tags doesn't open before a match
    public List<int> ids = [];

    List<CompetitionChallengeTag>? tags;
    bool? skip;

    /// Increases with every change.
    [JsonIgnore] public int Version { get; private set; }

    [JsonIgnore] public IReadOnlyList<CompetitionChallengeTag> Tags => Cache;
    [JsonIgnore] public bool IsSkipTagStatus { get => skip ?? isSkipTagStatus; set => skip = value; }

    // Ignores tags that no longer exist.
    List<CompetitionChallengeTag> Cache => tags ??= [.. ids.Select(Master.CompetitionChallengeTag.Get).OfType<CompetitionChallengeTag>()];

    public void SaveCache() => (isSkipTagStatus, ids) = (IsSkipTagStatus, [.. Cache.Select(tag => tag.id)]);

    /// Restores the saved tags.
    public void ResetCache() => Change(() => (tags, skip) = (null, null));

    public void Clear() => Change(Cache.Clear);

    public void DeleteTag(CompetitionChallengeTag tag) => Change(() => Cache.RemoveAll(other => other.id == tag.id));

    /// The free slot after the last tag takes a new one. An empty tag clears a slot.
    public void SetTag(int index, CompetitionChallengeTag tag) => Change(() =>
    {
        if (index < Cache.Count) Cache.RemoveAt(index);
        if (!tag.IsEmpty()) Cache.Insert(Math.Min(index, Cache.Count), tag);
    });

    /// Tags that were chosen before keep their slots.
    public void SetTags(IReadOnlyCollection<CompetitionChallengeTag> chosen) => Change(() =>
        tags = [.. Cache.Where(tag => chosen.Any(other => other.id == tag.id)), .. chosen.Where(tag => !Cache.Exists(other => other.id == tag.id))]);

    void Change(Action change)
    {
        change();
        Version++;
    }
}
