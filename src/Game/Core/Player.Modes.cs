/*
 * Adds the competition controllers to Player; Holding enters each in the list that Player.Clear
 * goes through.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerCompetitionController Competition = Holding(new PlayerCompetitionController());
    public static readonly PlayerCompetitionPitcherStatusController CompetitionPitcherStatus = Holding(new PlayerCompetitionPitcherStatusController());
}
