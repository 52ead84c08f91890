/*
 * Prepares, starts and settles the matches on journey squares. Journeys.Move calls Meet, which
 * stores the school, its strength and a seed in the journey; DetailOf rebuilds the same opponent
 * from these for the preview and for Start. The tool used on the square can change conditions,
 * skills or tide at the start, and points or the loss of a spirit in Settle. Settle finishes the
 * square, and ends the journey when no spirit is left.
 */
using Quorvin.Match;
using static Quorvin.Model.Master.AdventureSupportEffect;

namespace Quorvin.LocalServer;

/// The matches on a journey. After an interruption the opponent is the same.
sealed class JourneyMatches : Feature
{
    /// <summary>
    /// ForWin and Otherwise are journey points, and a draw pays the same as a defeat. Choices is
    /// the number of schools close in strength from which one is drawn.
    /// </summary>
    const int ForWin = 8, Otherwise = 3, Choices = 12, Stadium = 2;

    public JourneyMatches()
    {
        Get("/adventures/squares/enemy_order", c =>
        {
            Journeys.Waiting(c, AdventureSquareCategory.Match);
            return DetailOf(c, Journeys.Of(c));
        });
        Post("/adventures/squares/match", Start);
        Settles(MatchCommon.MatchType.Adventure, (c, match, outcome) => Settle(c, match, outcome));
    }

    /// Chooses a different school each time. Its strength depends on the best that the player's school ever had.
    public static void Meet(Call c, Journey journey)
    {
        // The content holds a percentage: a best strength of 2000 and a value of 90 give 1800.
        journey.strength = Townspeople.BestTeamOf(c) * Journeys.Content(c).value1 / 100;
        var fresh = c.Content.OtherSchools.All.Where(school => !journey.schools.Contains(school.Id))
            .OrderBy(school => Math.Abs(school.Strength - journey.strength)).Take(Choices).ToList();
        // The new school must be the last in the list, because DetailOf reads the opponent from
        // there. The list also excludes schools that were already met on this journey.
        journey.schools.Add(fresh[c.Random.Next(fresh.Count)].Id);
        journey.seed = c.Random.Next();
    }

    static MatchDetail DetailOf(Call c, Journey journey)
    {
        // A new generator with the stored seed repeats the same draws, so the preview and the
        // match agree on who bats first and on the weather. This depends on the order of the
        // draws.
        var (school, lot) = (c.Content.OtherSchools.Get(journey.schools[^1])!, new Random(journey.seed));
        return new()
        {
            schoolName = school.Name,
            schoolSuffix = school.Suffix,
            batFirst = lot.Next(2) == 0,
            stadiumId = Stadium,
            weather = Skies.Draw(c, lot, sunny: 2),
            calledInning = MatchCommon.CalledStartInning,
            order = c.Content.OtherSchools.TeamOf(school, journey.strength),
        };
    }

    static MatchStart Start(Call c)
    {
        var (square, journey) = (Journeys.Waiting(c, AdventureSquareCategory.Match), Journeys.Of(c));
        var (team, tool) = (Company.ReadyToPlay(c, journey), Journeys.EffectOf(square));
        var (lot, moods) = (new Random(journey.seed), c.Constants.condition);
        // One tool sets the same condition for the whole team, another draws one per girl. The
        // upper limit of Next is exclusive, hence the + 1. The stored seed gives the same
        // conditions after a restart.
        foreach (var girl in team.characters)
            girl.condition = tool?.Type switch
            {
                EffectType.MatchCharacterCondition => tool.value1,
                EffectType.MatchCharacterConditionRandom => lot.Next(moods.levelMin, moods.levelMax + 1),
                _ => girl.condition,
            };
        var start = MatchStart.Of(c, DetailOf(c, journey), team, journey.seed, new()
        {
            TeamBonuses = false,
            AddedSkills = tool?.Type == EffectType.MatchAddSkill ? [tool.value1] : [],
        });
        Matches.Begin(c, MatchCommon.MatchType.Adventure, journey.square, start);
        // The tide belongs to the pending match, so this must follow Begin. A tide of 200 and a
        // value of 20 give 240.
        if (tool?.Type == EffectType.MatchDefaultTide) c.Save.PendingMatch!.Own.tide += c.Save.PendingMatch.Own.tide * tool.value1 / 100;
        return start;
    }

    static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome)
    {
        // Waiting refuses a finished square, so a match can't be settled twice.
        var (square, journey) = (Journeys.Waiting(c, AdventureSquareCategory.Match), Journeys.Of(c));
        Refusal.Unless(match.id == journey.square, Reason.NoPendingMatch);
        square.isFinished = true;
        var tool = Journeys.EffectOf(square);
        // A win with a tool worth 5 more points gives 8 + 5 = 13. Without a win the tool adds
        // nothing.
        var points = new AdventureItemInfo
        {
            resourceType = $"{GiftableType.Adventure}::{AdventureResourceType.Point}",
            amount = !outcome.Won ? Otherwise : tool?.Type == EffectType.MatchAddPoint ? ForWin + tool.value1 : ForWin,
        };
        journey.Gain(points);
        // A draw changes neither wins nor defeats and costs no spirit. A defeat counts even if the
        // tool protects the spirit, which matters for the ending that needs an unbeaten company.
        if (outcome.Won) journey.wins++;
        else if (!outcome.Drawn)
        {
            journey.defeats++;
            if (tool?.Type != EffectType.MatchGuardTrustPoint) journey.resource.trustPoint--;
        }
        // The points were gained above, so GiveUp also moves them to the shop. It removes the
        // journey from the save, but the local variable still supplies the final resources for the
        // answer.
        if (journey.resource.trustPoint <= 0) Arrivals.GiveUp(c, journey);
        return new()
        {
            User = Club.Settled(c),
            Result = new() { rewards = [points], isClearWinCondition = outcome.Won },
            AdventureResult = new() { resource = journey.resource },
        };
    }
}
