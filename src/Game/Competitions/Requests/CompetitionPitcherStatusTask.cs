/*
 * Loads the pitchers' tiredness and puts the answer into the player's model, where the notices
 * read it.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// How tired the pitchers are.
public class CompetitionPitcherStatusTask() : ApiTask<PlayerCompetitionPitcherStatus>(Get, "/competition/character_pitcher_statuses")
{
    protected override void UpdateModel() => Player.CompetitionPitcherStatus.Set(Answer);
}
