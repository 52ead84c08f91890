using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The tags of a match: what there is to choose from, and what was chosen.
public interface IChallengeTagSetting
{
    List<CompetitionChallengeTag> ShowUpTags { get; }
    ChallengeTagCollection TagCollection { get; }
    void SaveTagPref();
}
