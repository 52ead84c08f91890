using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The opponents from whom the school can choose now.
sealed class OfferBook(Call c, CompetitionBook book, CompetitionEntry entry)
{
    const int Offered = 3, Near = 8, WorthyPercent = 70, ForRest = 10;
    const int FirstPrice = 3000, LeastAtWin = 40, MostAtWin = 90, Step = 5;

    /// Relative to the player's best team: a player who is stronger than her neighbors can still choose a strong opponent, and the weakest one can win.
    static readonly double[] LeastStrengths = [1.08, 0.97, 0.85];

    /// The offers stay until one of them was played.
    public CompetitionMatchResponse Offer()
    {
        Refusal.Unless(CompetitionMatches.LeftToday(c, entry) > 0, Reason.NoMatchToday);
        entry.offer ??= Draw() ?? throw new Refusal(Reason.NoOpponent);
        return Shown;
    }

    public CompetitionMatchResponse OfferOthers()
    {
        Refusal.Unless(CompetitionMatches.LeftToday(c, entry) > 0, Reason.NoMatchToday);
        Refusal.Unless(RematchesLeft > 0, Reason.NoOtherOpponent);
        var offer = Draw(instead: entry.offer) ?? throw new Refusal(Reason.NoOtherOpponent);
        Prices.PayBudget(Club.Settled(c), Price);
        entry.rematches.Add(c.Today, 1);
        entry.offer = offer;
        return Shown;
    }

    /// Only the chosen opponent stays.
    public CompetitionMatchResponse Fix()
    {
        var chosen = entry.offer?.rivals.Find(rival => rival.id == c.Number("opponentUserId")) ?? throw new Refusal(Reason.NoOpponent);
        (entry.offer.rivals, entry.offer.isFixed) = ([chosen], true);
        return Shown;
    }

    int RematchesLeft =>
        entry.offer is { isFixed: true } ? 0
            : Math.Max(0, Master.Competition.Get(CompetitionMonth.IdOf(entry.month))!.rematchLimitPerDay - entry.rematches.On(c.Today));

    // The price doubles each time, until the next morning.
    int Price => FirstPrice << entry.rematches.On(c.Today);

    /// Null when there is no opponent.
    CompetitionOffer? Draw(CompetitionOffer? instead = null)
    {
        bool challenge = c.Read("isNationalChallenge", false) && book.MayChallenge(entry);
        var others = book.Reachable(entry, challenge, c.Now).Where(school => instead?.rivals.Exists(rival => rival.id == school.School.Id) != true);
        var rivals = SomeNear(others);
        if (rivals.Count == 0) return null;
        return new()
        {
            challenge = challenge,
            first = instead == null,
            rivals =
            [
                .. rivals.Select((school, place) => Rival(school, place)),
                new() { id = ClassFor(challenge).matchId, weather = c.Constants.match.weathers.sunny },
            ],
        };
    }

    CompetitionOffer.Rival Rival(Standing school, int place)
    {
        int best = Townspeople.BestTeamOf(c), strength = Math.Max(school.Strength, (int)(best * LeastStrengths[place]));
        return new()
        {
            id = school.School.Id, strength = strength, points = school.Points, weather = Skies.Draw(c, c.Random, sunny: 3),
            atWin = PointsForWin(c.Content.OtherSchools.TeamOf(school.School, strength).teamGradeScore / (double)best),
        };
    }

    // A strong, a medium and a weak opponent. Schools that are much weaker are offered only if there are no others,
    // and so are those from the player's league, because their strength there is different.
    List<Standing> SomeNear(IEnumerable<Standing> schools)
    {
        int worthy = Orders.Of(c).teamGradeScore * WorthyPercent / 100;
        var league = c.Save.League.Schools;
        var near = schools.OrderBy(school => league.Contains(school.School.Id)).ThenBy(school => Math.Abs(school.Points - entry.points)).Take(Near)
            .OrderByDescending(school => school.Strength).ToList();
        int count = Math.Min(near.Count, Math.Max(Offered, near.Count(school => school.Strength >= worthy))), offered = Math.Min(count, Offered);
        return [.. Enumerable.Range(0, offered).Select(part => near[c.Random.Next(part * count / offered, (part + 1) * count / offered)])];
    }

    /// The class in which the match is played.
    public CompetitionClass Class => ClassFor(entry.offer!.challenge);

    CompetitionClass ClassFor(bool challenge) => challenge ? book.Ladder.FirstOfCountry : book.Ladder.At(entry.points);

    CompetitionMatchResponse Shown => new()
    {
        todayRemainRematchCount = RematchesLeft,
        requiredRematchClubBudget = (ulong)Price,
        matches = entry.offer!.rivals.ConvertAll(rival => Promise(Match(rival).Shown)),
    };

    // Doesn't promise points beyond the limit.
    CompetitionMatch Promise(CompetitionMatch match)
    {
        int all = book.Reach(entry, match.WinPoint + match.NoRematchBonusPoint, c.Now, earnsPlace: entry.offer!.challenge);
        match.WinPoint = Math.Min(match.WinPoint, all);
        match.NoRematchBonusPoint = all - match.WinPoint;
        return match;
    }

    /// The game receives only public data about the girls. The complete team comes with the match.
    public (CompetitionMatch Shown, MatchDetail Detail) Match(CompetitionOffer.Rival rival)
    {
        var (own, school) = (Class, c.Content.OtherSchools.Get(rival.id));
        var detail = DetailOf(rival, school, own.stadiumId);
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
            NoRematchBonusPoint = entry.offer!.first ? ForRest : 0,
            EpithetId = c.Content.Table<Sister>().Get(rival.id)?.epithetId ?? 0,
            RequireAct = own.requireAct,
            StadiumId = detail.stadiumId,
            Weather = detail.weather,
            Order = Mask(detail.order),
        }, detail);
    }

    MatchDetail DetailOf(CompetitionOffer.Rival rival, OtherSchool? school, int stadium)
    {
        var detail = school == null ? Fixtures.Detail(c.Content, rival.id)
            : new() { schoolName = school.Name, schoolSuffix = school.Suffix, order = c.Content.OtherSchools.TeamOf(school, rival.strength) };
        // The game expects the player's school to bat second.
        (detail.batFirst, detail.stadiumId, detail.weather, detail.calledInning) = (false, stadium, rival.weather, MatchCommon.CalledStartInning);
        return detail;
    }

    /// <param name="strength">The opponent's strength relative to the player's best team ever, so that a weak line-up doesn't increase the points.</param>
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
}
