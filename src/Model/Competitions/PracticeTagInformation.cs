using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The tags with which a practice match can be made harder, as a class of a tournament has them.
public sealed record PracticeTagInformation(Master.Competition Competition, CompetitionClass Class, List<CompetitionChallengeTag> TagList);
