using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The tags of a match: the available ones and the chosen ones.
public interface IChallengeTagSetting
{
    List<CompetitionChallengeTag> ShowUpTags { get; }
    ChallengeTagCollection TagCollection { get; }
    void SaveTagPref();
}
