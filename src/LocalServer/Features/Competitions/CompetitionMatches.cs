using System.Text.Json;
using Quorvin.Match;
using Quorvin.Model.Master;
using Skill = Quorvin.Model.Skill;

namespace Quorvin.LocalServer;

/// The school's own matches in the tournament: an opponent is offered, chosen and played.
sealed class CompetitionMatches : Feature
{
    const int ADay = 5, Offered = 3, Near = 8, WorthyPercent = 70, ForRest = 10, Trust = 10;
    const int FirstPrice = 3000, LeastAtWin = 40, MostAtWin = 90, Step = 5;

    /// Of the player's best team: also whoever has outgrown her neighbors can choose a strong one, and the weak one may still win.
    static readonly double[] LeastStrengths = [1.08, 0.97, 0.85];

    public CompetitionMatches()
    {
        Get("/competitions/{0}/matches", c => Offer(c, new(c)));
        Put("/competitions/{0}/matches/rematch", c => OfferOthers(c, new(c)));
        Patch("/competitions/{0}/matches", c => Fix(c, new(c)));
        Post("/competitions/{0}/matches/{1}/playball", c => Start(c, new(c)));
        Settles(MatchCommon.MatchType.Competition, Settle);
    }

    /// How many the school will find tomorrow. None after the end, and none before it has entered.
    public static int Tomorrow(Call c)
    {
        var month = CompetitionMonth.Now(c);
        return c.StartOf(c.Today + 1) < month.End && c.Save.Competitions.entries.Exists(entry => entry.month == month.Number && entry.places == null) ? ADay : 0;
    }

    public static int LeftToday(Call c, CompetitionEntry entry) => Math.Max(0, ADay - entry.today.On(c.Today));

    // Who is offered stays until one of them has been played.
    static CompetitionMatchResponse Offer(Call c, CompetitionBook book)
    {
        var entry = book.Playing(c.Number(0));
        Refusal.Unless(LeftToday(c, entry) > 0, Reason.NoMatchToday);
        entry.offer ??= Draw(c, book, entry, c.Read("isNationalChallenge", false)) ?? throw new Refusal(Reason.NoOpponent);
        return Shown(c, book, entry);
    }

    static CompetitionMatchResponse OfferOthers(Call c, CompetitionBook book)
    {
        var entry = book.Playing(c.Number(0));
        Refusal.Unless(LeftToday(c, entry) > 0, Reason.NoMatchToday);
        Refusal.Unless(RematchesLeft(c, entry) > 0, Reason.NoOtherOpponent);
        var offer = Draw(c, book, entry, c.Read("isNationalChallenge", false), entry.offer) ?? throw new Refusal(Reason.NoOtherOpponent);
        Prices.PayBudget(Club.Settled(c), PriceOf(c, entry));
        entry.rematches.Add(c.Today, 1);
        entry.offer = offer;
        return Shown(c, book, entry);
    }

    static CompetitionMatchResponse Fix(Call c, CompetitionBook book)
    {
        var entry = book.Playing(c.Number(0));
        var chosen = entry.offer?.rivals.Find(rival => rival.id == c.Number("opponentUserId")) ?? throw new Refusal(Reason.NoOpponent);
        (entry.offer.rivals, entry.offer.isFixed) = ([chosen], true);
        return Shown(c, book, entry);
    }

    static int RematchesLeft(Call c, CompetitionEntry entry) =>
        entry.offer is { isFixed: true } ? 0
            : Math.Max(0, Master.Competition.Get(CompetitionMonth.IdOf(entry.month))!.rematchLimitPerDay - entry.rematches.On(c.Today));

    // Each time twice as much, until the next morning.
    static int PriceOf(Call c, CompetitionEntry entry) => FirstPrice << entry.rematches.On(c.Today);

    /// Nothing when there is nobody.
    static CompetitionOffer? Draw(Call c, CompetitionBook book, CompetitionEntry entry, bool challenge, CompetitionOffer? instead = null)
    {
        challenge &= book.MayChallenge(entry);
        var others = book.Reachable(entry, challenge, c.Now).Where(school => instead?.rivals.Exists(rival => rival.id == school.School.Id) != true);
        var rivals = SomeNear(c, entry.points, others);
        if (rivals.Count == 0) return null;
        return new()
        {
            challenge = challenge,
            first = instead == null,
            rivals =
            [
                .. rivals.Select((school, place) => Rival(c, school, place)),
                new() { id = ClassOf(book, entry, challenge).matchId, weather = c.Constants.match.weathers.sunny },
            ],
        };
    }

    static CompetitionOffer.Rival Rival(Call c, Standing school, int place)
    {
        int best = Townspeople.BestTeamOf(c), strength = Math.Max(school.Strength, (int)(best * LeastStrengths[place]));
        return new()
        {
            id = school.School.Id, strength = strength, points = school.Points, weather = Skies.Draw(c, c.Random, sunny: 3),
            atWin = PointsForWin(c.Content.OtherSchools.TeamOf(school.School, strength).teamGradeScore / (double)best),
        };
    }

    // A strong one, one in the middle and a weak one. Those far below the school come when there is nobody else.
    static List<Standing> SomeNear(Call c, int points, IEnumerable<Standing> schools)
    {
        int worthy = Orders.Of(c).teamGradeScore * WorthyPercent / 100;
        var near = schools.OrderBy(school => Math.Abs(school.Points - points)).Take(Near).OrderByDescending(school => school.Strength).ToList();
        int count = Math.Min(near.Count, Math.Max(Offered, near.Count(school => school.Strength >= worthy))), offered = Math.Min(count, Offered);
        return [.. Enumerable.Range(0, offered).Select(part => near[c.Random.Next(part * count / offered, (part + 1) * count / offered)])];
    }

    static CompetitionClass ClassOf(CompetitionBook book, CompetitionEntry entry, bool challenge) =>
        challenge ? book.Ladder.FirstOfCountry : book.Ladder.At(entry.points);

    static CompetitionMatchResponse Shown(Call c, CompetitionBook book, CompetitionEntry entry) => new()
    {
        todayRemainRematchCount = RematchesLeft(c, entry),
        requiredRematchClubBudget = (ulong)PriceOf(c, entry),
        matches = entry.offer!.rivals.ConvertAll(rival => Promise(c, book, entry, Match(c, book, entry, rival).Shown)),
    };

    // Nobody is promised points for which there is no room.
    static CompetitionMatch Promise(Call c, CompetitionBook book, CompetitionEntry entry, CompetitionMatch match)
    {
        int all = book.Reach(entry, match.WinPoint + match.NoRematchBonusPoint, c.Now, earnsPlace: entry.offer!.challenge);
        match.WinPoint = Math.Min(match.WinPoint, all);
        match.NoRematchBonusPoint = all - match.WinPoint;
        return match;
    }

    // The game learns of the girls only what everybody can see. The whole team comes with the match.
    static (CompetitionMatch Shown, MatchDetail Detail) Match(Call c, CompetitionBook book, CompetitionEntry entry, CompetitionOffer.Rival rival)
    {
        var (offer, own) = (entry.offer!, ClassOf(book, entry, entry.offer!.challenge));
        var school = c.Content.OtherSchools.Get(rival.id);
        var detail = DetailOf(c, rival, school, own.stadiumId);
        return (new()
        {
            UserId = (ulong)rival.id,
            Point = school == null ? own.borderPoint : rival.points,
            CompetitionClassId = school == null ? own.id : book.Ladder.At(rival.points).id,
            LocalId = school?.Region ?? entry.region,
            CaptainId = detail.order!.GetCaptain()!.Character.CharacterProfileId,
            UserSchoolName = detail.schoolName,
            UserSchoolSuffix = detail.schoolSuffix,
            WinPoint = school == null ? own.changePointAtWinEnemyMatch : rival.atWin,
            LosePoint = own.changePointAtLose,
            NoRematchBonusPoint = offer.first ? ForRest : 0,
            EpithetId = c.Content.Table<Sister>().Get(rival.id)?.epithetId ?? 0,
            RequireAct = own.requireAct,
            StadiumId = detail.stadiumId,
            Weather = detail.weather,
            Order = Mask(detail.order),
        }, detail);
    }

    static MatchDetail DetailOf(Call c, CompetitionOffer.Rival rival, OtherSchool? school, int stadium)
    {
        var detail = school == null ? Fixtures.Detail(c.Content, rival.id)
            : new() { schoolName = school.Name, schoolSuffix = school.Suffix, order = c.Content.OtherSchools.TeamOf(school, rival.strength) };
        // The game counts on batting second.
        (detail.batFirst, detail.stadiumId, detail.weather, detail.calledInning) = (false, stadium, rival.weather, MatchCommon.CalledStartInning);
        return detail;
    }

    /// <param name="strength">Of the rival, beside the best team that the player ever had. A weak line-up earns nobody more.</param>
    static int PointsForWin(double strength) =>
        Math.Clamp(Step * (int)Math.Round(CompetitionOffer.EvenWin * Math.Pow(strength, 3) / Step), LeastAtWin, MostAtWin);

    static MaskOrder Mask(MatchDetailOrder order) => new()
    {
        CaptainId = order.GetCaptain()!.Character.CharacterProfileId,
        TeamGradeScore = order.teamGradeScore,
        IsPvp = order.isPvp,
        Uniform = order.GetCaptain()!.uniform,
        Characters = order.characters.ConvertAll(girl => new MaskCharacter
        {
            BattingOrder = girl.battingOrder,
            Position = girl.position,
            PitcherTurnIndex = girl.pitcherTurn,
            Id = (ulong)girl.characterId,
            SkinId = girl.skinCharacterId,
            Level = girl.level,
            CharacterProfileId = girl.Character.CharacterProfileId,
            Condition = girl.condition,
        }),
    };

    static object Start(Call c, CompetitionBook book)
    {
        var entry = book.Playing(c.Number(0));
        int left = LeftToday(c, entry);
        Refusal.Unless(left > 0, Reason.NoMatchToday);
        var rival = entry.offer?.rivals.Find(rival => rival.id == c.Number(1)) ?? throw new Refusal(Reason.NoOpponent);
        LineUps.Check(c);
        var (shown, detail) = Match(c, book, entry, rival);
        var tags = shown.NpcMatch ? [] : Tags(c, ClassOf(book, entry, entry.offer.challenge));
        int matches = Math.Max(1, tags.Where(tag => tag.GetTagType() == ChallengeTagType.MatchCount).Sum(tag => tag.effectValue));
        Refusal.Unless(matches <= left, Reason.NoMatchToday);
        Prices.Pay(c, Prices.Stamina, 0, shown.RequireAct);

        var own = Orders.Of(c);
        Convert(book, entry, own, detail.order!);
        int team = PointsOfTeam(book, own);
        entry.duel = new()
        {
            startedAt = c.Now,
            matches = matches,
            atWin = shown.WinPoint + shown.NoRematchBonusPoint + tags.Sum(tag => tag.additionalChangePointAtWin) + team,
            atLoss = shown.LosePoint + team,
            challenge = entry.offer.challenge,
            rival = Name(shown),
        };
        entry.today.Add(c.Today, matches);
        entry.offer = null;
        var start = Matches.Begin(c, MatchCommon.MatchType.Competition, rival.id,
            MatchStart.Of(c, detail, own, terms: new() { Tags = tags, Tiredness = Tiredness.Of(c) }));
        var answer = JsonSerializer.SerializeToNode(start, GameJson.Options)!;
        answer[nameof(ResWithMatchDetailOrder.order)] = JsonSerializer.SerializeToNode(detail.order, GameJson.Options);
        return answer;
    }

    // Some cards are worth points of their own this month.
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
        List<CompetitionChallengeTag> tags = [.. ids.Distinct().Where(id => id != 0)
            .Select(id => Master.CompetitionChallengeTag.Get(id) ?? throw new Refusal(Reason.NotPossible))];
        var offered = Master.CompetitionChallengeTagSet.GetTagIdListByGroupId(Master.Competition.Get(c.Number(0))!.competitionChallengeTagSetGroupId);
        Refusal.Unless(tags.TrueForAll(tag => offered.Contains(tag.id) && tag.IsFor(own) && !tags.Exists(other => other != tag && tag.Excludes(other))),
            Reason.NotPossible);
        return tags;
    }

    // The upper classes play by other rules: some skills turn into others, on both sides.
    static void Convert(CompetitionBook book, CompetitionEntry entry, params MatchDetailOrder[] teams)
    {
        var row = Master.Competition.Get(book.Month.Id)!;
        if (row.SkillConversionStartCompetitionClass is not { } start || book.Ladder.At(entry.points) < start) return;
        var other = Master.CompetitionSkillConversion.Where(conversion => conversion.groupId == row.competitionSkillConversionGroupId)
            .ToDictionary(conversion => conversion.beforeSkillId, conversion => conversion.afterSkillId);
        foreach (var girl in teams.SelectMany(team => team.characters))
            girl.skills = [.. girl.skills.Select(skill => other.TryGetValue(skill.skillId, out int after)
                ? new Skill { skillId = after, active = skill.active } : skill)];
    }

    // Who plays on past the counting wins no more than experience.
    static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome)
    {
        var book = new CompetitionBook(c);
        var rules = c.Content.Record<MatchRules>("match-rules").youthPoint;
        var rival = (match.start.batFirst ? match.start.fieldFirstTeam : match.start.batFirstTeam).order;
        var result = new MatchResult
        {
            gainCharacterExp = Master.Competition.Get(book.Month.Id)!.characterExp,
            gainYouthPoint = (int)(rival.teamGradeScore / 100 * (outcome.Won ? 1 : outcome.Drawn ? rules.draw : rules.loss)),
        };
        Tiredness.Add(c, outcome.Outs.Where(pitcher => match.Own.order.characters.Exists(girl => girl.id == pitcher.Key)).ToDictionary());
        var entry = c.Save.Competitions.entries.Find(entry => entry.duel?.startedAt == match.startedAt);
        var points = entry == null ? null : Count(c, book, entry, outcome, result);
        var answer = Settlement.Book(c, match, result, Trust);
        answer.CompetitionResult = points;
        return answer;
    }

    static CompetitionResult Count(Call c, CompetitionBook book, CompetitionEntry entry, MatchOutcome outcome, MatchResult result)
    {
        var duel = entry.duel!;
        var stage = book.Ladder.At(entry.points).RankingType;
        (entry.duel, entry.playedAt) = (null, c.Now);
        entry.played++;
        if (outcome.Won) entry.won++;
        else if (!outcome.Drawn) entry.lost++;
        int change = book.Move(entry, outcome.Won ? duel.atWin : outcome.Drawn ? 0 : duel.atLoss, c.Now, earnsPlace: duel.challenge && outcome.Won);
        if (outcome.Won) Remember(entry.story, stage, new() { MatchAt = c.Now, OpponentUser = duel.rival });
        result.matchTimesRewards = CompetitionPrizes.CountMatches(c, entry, duel.matches);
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

    static void Remember(CompetitionGloriousHistory story, CompetitionRankingType stage, CompetitionGloriousHistory.GloriousMatchRecord won)
    {
        if (stage == CompetitionRankingType.Local) story.LastLocalWonMatch = won;
        else if (stage == CompetitionRankingType.Area) story.LastAreaWonMatch = won;
        else story.LastNationalWonMatch = won;
    }
}
