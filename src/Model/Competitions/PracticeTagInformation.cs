using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Challenge tags that make a practice match harder, as available in a class of a tournament.
public sealed record PracticeTagInformation(Master.Competition Competition, CompetitionClass Class, List<CompetitionChallengeTag> TagList);
