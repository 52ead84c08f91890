/*
 * Starts the matches of the school's tournament entry and books their results. A request to play
 * checks the day's quota, the chosen opponent and the line-up, takes stamina, and replaces the
 * entry's offer with a duel that holds the points for a win or a loss. When the match has ended,
 * Settle finds that duel again by its start time. Count then clears it, moves the points and
 * collects rewards and places before the match is booked. The offer has to exist until the duel is
 * stored, because opponent, class and points are read from it.
 */
using System.Text.Json;
using Quorvin.Match;
using Quorvin.Model.Master;
using Skill = Quorvin.Model.Skill;

namespace Quorvin.LocalServer;

/// The school's matches in the tournament. The opponents come from <see cref="CompetitionOffers"/>.
sealed class CompetitionMatches : Feature
{
    const int ADay = 5, Trust = 10;

    public CompetitionMatches()
    {
        Post("/competitions/{0}/matches/{1}/playball", c => Start(c, new(c)));
        Settles(MatchCommon.MatchType.Competition, Settle);
    }

    /// The number of matches available tomorrow; 0 after the end, and before the school has entered.
    public static int Tomorrow(Call c)
    {
        var month = CompetitionMonth.Now(c);
        // Tomorrow counts only if it begins before the tournament's end, so the last day already
        // gives 0. An entry whose final places are set doesn't count either.
        return c.StartOf(c.Today + 1) < month.End
            && c.Save.Competitions.entries.Exists(entry => entry.month == month.Number && entry.places == null) ? ADay : 0;
    }

    public static int LeftToday(Call c, CompetitionEntry entry) => Math.Max(0, ADay - entry.today.On(c.Today));

    static object Start(Call c, CompetitionBook book)
    {
        var entry = book.Playing(c.Number(0));
        int left = LeftToday(c, entry);
        Refusal.Unless(left > 0, Reason.NoMatchToday);
        // Starting a match clears the offer, so a second request is refused here until new
        // opponents have been drawn.
        var rival = entry.offer?.rivals.Find(rival => rival.id == c.Number(1)) ?? throw new Refusal(Reason.NoOpponent);
        LineUps.Check(c);
        var offers = new OfferBook(c, book, entry);
        var (shown, detail) = offers.Match(rival);
        var tags = shown.NpcMatch ? [] : Tags(c, offers.Class);
        // The values of the MatchCount tags are added up, and without such tags the sum of 0
        // becomes 1. With one tag of value 3, the match uses up three of the day's five, and is
        // refused if only two are left.
        int matches = Math.Max(1, tags.Where(tag => tag.GetTagType() == ChallengeTagType.MatchCount).Sum(tag => tag.effectValue));
        Refusal.Unless(matches <= left, Reason.NoMatchToday);
        Prices.PayStamina(c, shown.RequireAct);

        var own = Orders.Of(c);
        // Changes the skills in both orders in place, so it has to come before the match start and
        // the answer are built from them.
        Convert(book, entry, own, detail.order!);
        int team = PointsOfTeam(book, own);
        // The points are fixed now, because the offer is gone when the match is settled. The
        // team's bonus counts for a win and for a loss, but the tags' points only for a win.
        entry.duel = new()
        {
            startedAt = c.Now,
            matches = matches,
            atWin = shown.WinPoint + shown.NoRematchBonusPoint + tags.Sum(tag => tag.additionalChangePointAtWin) + team,
            atLoss = shown.LosePoint + team,
            challenge = entry.offer.challenge,
            rival = Name(shown),
        };
        // The matches are counted at the start and not at settlement, so a match that is never
        // finished still uses up the quota.
        entry.today.Add(c.Today, matches);
        entry.offer = null;
        var start = Matches.Begin(c, MatchCommon.MatchType.Competition, rival.id,
            MatchStart.Of(c, detail, own, terms: new() { Tags = tags, Tiredness = Tiredness.Of(c) }));
        var answer = JsonSerializer.SerializeToNode(start, GameJson.Options)!;
        // The offers showed only a masked line-up. The opponent's full order is added here, with
        // the converted skills.
        answer[nameof(ResWithMatchDetailOrder.order)] = JsonSerializer.SerializeToNode(detail.order, GameJson.Options);
        return answer;
    }

    // Some cards have bonus points this month.
    static int PointsOfTeam(CompetitionBook book, MatchDetailOrder own) =>
        Master.CompetitionPointAdjustmentCharacter.GetPointAdjustById(book.Month.Id)
            .Where(row => own.characters.Exists(girl => girl.characterId == row.characterId)).Sum(row => row.point);

    static CompetitionGloriousHistory.GloriousMatchOpponent Name(CompetitionMatch rival) => new()
    {
        OpponentId = (int)rival.UserId,
        OpponentSchoolName = rival.UserSchoolName,
        OpponentSchoolSuffix = rival.UserSchoolSuffix,
        OpponentLocalId = rival.LocalId,
    };

    static List<CompetitionChallengeTag> Tags(Call c, CompetitionClass own)
    {
        int[] ids = c.Read<int[]>("competition_challenge_tag_ids", []);
        // Zeros and duplicates are dropped, but an unknown id refuses the whole request.
        List<CompetitionChallengeTag> tags = [.. ids.Distinct().Where(id => id != 0)
            .Select(id => Master.CompetitionChallengeTag.Get(id) ?? throw new Refusal(Reason.NotPossible))];
        var offered = Master.CompetitionChallengeTagSet.GetTagIdListByGroupId(Master.Competition.Get(c.Number(0))!.competitionChallengeTagSetGroupId);
        // A tag must belong to this tournament's set, suit the class of the match and not be
        // excluded by another chosen tag. One that breaks a rule refuses them all.
        Refusal.Unless(tags.TrueForAll(tag => offered.Contains(tag.id) && tag.IsFor(own) && !tags.Exists(other => other != tag && tag.Excludes(other))),
            Reason.NotPossible);
        return tags;
    }

    // The upper classes have special rules: some skills are converted, on both sides.
    static void Convert(CompetitionBook book, CompetitionEntry entry, params MatchDetailOrder[] teams)
    {
        var row = Master.Competition.Get(book.Month.Id)!;
        // Without a start class, or with points still below it, both teams keep their skills.
        if (row.SkillConversionStartCompetitionClass is not { } start || book.Ladder.At(entry.points) < start) return;
        var other = Master.CompetitionSkillConversion.Where(conversion => conversion.groupId == row.competitionSkillConversionGroupId)
            .ToDictionary(conversion => conversion.beforeSkillId, conversion => conversion.afterSkillId);
        // A skill without a conversion row stays as it is. A converted one keeps its active flag.
        foreach (var girl in teams.SelectMany(team => team.characters))
            girl.skills = [.. girl.skills.Select(skill => other.TryGetValue(skill.skillId, out int after)
                ? new Skill { skillId = after, active = skill.active } : skill)];
    }

    // Additional matches bring only experience.
    static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var book = new CompetitionBook(c);
        var result = new MatchResult
        {
            gainCharacterExp = Master.Competition.Get(book.Month.Id)!.characterExp,
            gainYouthPoint = Settlement.YouthPointsOf(c, match, outcome),
        };
        // Only pitchers from the player's own order get tired, so the others are filtered out by
        // id.
        Tiredness.Add(c, outcome.Outs.Where(pitcher => match.Own.order.characters.Exists(girl => girl.id == pitcher.Key)).ToDictionary());
        // Without a duel of this start time, no points move and the tournament result stays null,
        // but the match is still booked with its experience.
        var entry = c.Save.Competitions.entries.Find(entry => entry.duel?.startedAt == match.startedAt);
        // Count has to run before the booking, because it puts its rewards into the same result.
        var points = entry == null ? null : Count(c, book, entry, outcome, result);
        var answer = Settlement.Book(c, match, result, Trust);
        answer.CompetitionResult = points;
        return answer;
    }

    static CompetitionResult Count(Call c, CompetitionBook book, CompetitionEntry entry, MatchOutcome outcome, MatchResult result)
    {
        var duel = entry.duel!;
        // The stage is read before the points move, so a win that leads into a higher class is
        // still remembered for the stage in which it was played.
        var stage = book.Ladder.At(entry.points).RankingType;
        (entry.duel, entry.playedAt) = (null, c.Now);
        entry.played++;
        if (outcome.Won) entry.won++;
        else if (!outcome.Drawn) entry.lost++;
        // A draw asks for no points. The answer reports the change that Move returns, not the
        // number stored in the duel.
        int change = book.Move(entry, outcome.Won ? duel.atWin : outcome.Drawn ? 0 : duel.atLoss, c.Now, earnsPlace: duel.challenge && outcome.Won);
        if (outcome.Won) Remember(entry.story, stage, new() { MatchAt = c.Now, OpponentUser = duel.rival });
        // Uses the number of matches in the duel, so a match that cost three also advances the
        // reward counter by three.
        result.matchTimesRewards = CompetitionPrizes.CountMatches(c, entry, duel.matches);
        // Has to follow Move, because promotion compares the new points with the best class so
        // far.
        result.classPromotionRewards = CompetitionPrizes.Promote(c, book, entry).ConvertAll(reward => reward.ToMatchReward());
        var places = book.PlacesOf(entry);
        return new()
        {
            ChangedPoint = change,
            Point = entry.points,
            PointForNextClass = book.Ladder.ToNext(entry.points),
            CompetitionClassId = book.Ladder.At(entry.points).id,
            LocalRank = places.region,
            AreaRank = places.area,
            NationalRank = places.country,
        };
    }

    /// <summary>
    /// Keeps one win per stage, and a later win replaces it.
    /// </summary>
    static void Remember(CompetitionGloriousHistory story, CompetitionRankingType stage, CompetitionGloriousHistory.GloriousMatchRecord won)
    {
        if (stage == CompetitionRankingType.Local) story.LastLocalWonMatch = won;
        else if (stage == CompetitionRankingType.Area) story.LastAreaWonMatch = won;
        else story.LastNationalWonMatch = won;
    }
}
