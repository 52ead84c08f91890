using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionChallengeTagController : Table<CompetitionChallengeTag>
{
    /// An empty tag when there is none; null while no tournament is known.
    public CompetitionChallengeTag? GetByTagId(int tagId) => Player.Competition.IsValid() ? Get(tagId) ?? CompetitionChallengeTag.SetEmpty() : null;
}
