using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The tags of a practice match. They come from a class of a tournament and aren't stored.
public sealed class PracticeChallengeTagSetting(PracticeTagInformation information, IEnumerable<int> chosen) : IChallengeTagSetting
{
    public PracticeTagInformation Information => information;
    public List<CompetitionChallengeTag> ShowUpTags => information.TagList;
    public ChallengeTagCollection TagCollection { get; } = new() { ids = [.. chosen] };

    public void SaveTagPref() => TagCollection.SaveCache();
}
