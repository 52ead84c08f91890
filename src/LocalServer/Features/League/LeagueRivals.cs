using Quorvin.Match;
using Quorvin.Model.Master;
using LeagueMatchSet = Quorvin.Model.Master.LeagueMatchSet;
using MatchDetail = Quorvin.Model.MatchDetail;

namespace Quorvin.LocalServer;

/// The opponents in a league set: schools of similar strength, or the captain of the level.
sealed class LeagueRivals(Call c)
{
    const int Epithets = 20, StrengthARank = 500, Notches = 500, NationalStadium = 4;

    // Fractions of the strength of the player's best team: a good player beats the weakest in seven of ten games, the strongest and a captain in six.
    const double Least = 0.98, Most = 1.02;
    public const double Captain = 1.06;

    static readonly int[] Stadiums = [1, 2, 3];

    readonly LeagueState state = c.Save.League;

    LeagueMatchSet Set => state.set.SetMaster!;
    LeagueMatchLevel Level => state.set.LevelMaster!;

    public LeagueMatchOpponentList All => Set.IsBossSet ? new() { boss = Boss } : new()
    {
        opponents = state.rivals.ConvertAll(Information),
        results = state.results,
        leagueMatchVipTopChallengeId = state.challenge,
    };

    /// The next opponent with her whole team.
    public OpponentOrder Next => Set.IsBossSet ? new() { boss = BossOpponent } : Opponent(state.set.matchCount + 1);

    public MatchDetail NextMatch
    {
        get
        {
            if (Set.IsBossSet) return BossMatch;
            var rival = At(state.set.matchCount + 1);
            bool isPlayedOut = Master.LeagueMatchVipTopChallenge.Get(state.challenge) is { isNoCalledGame: true };
            return new()
            {
                schoolName = SchoolOf(rival).Name,
                batFirst = rival.batFirst,
                stadiumId = rival.stadiumId,
                weather = rival.weather,
                calledInning = isPlayedOut ? MatchCommon.InningMax : MatchCommon.CalledStartInning,
                order = TeamOf(rival),
            };
        }
    }

    /// <param name="number">The number of the match in its set, starting at 1.</param>
    public OpponentOrder Opponent(int number)
    {
        var rival = At(number);
        var (school, order) = (SchoolOf(rival), TeamOf(rival));
        return new()
        {
            opponent = new()
            {
                opponentUserId = (ulong)school.Id,
                batFirst = rival.batFirst,
                stadiumId = rival.stadiumId,
                weather = rival.weather,
                captainMasterId = order.GetCaptain()!.skinCharacterId,
                youthRank = rival.strength / StrengthARank,
                schoolName = school.Name,
                schoolSuffix = school.Suffix,
                order = order,
                epithetId = EpithetOf(school),
            },
        };
    }

    /// Draws the opponents of the set. A repeated request returns the same ones.
    public LeagueMatchOpponentList Draw()
    {
        Refusal.Unless(!Set.IsBossSet, Reason.NotPossible);
        if (state.rivals.Count > 0) return All;
        var (range, titles) = (Set.EnemyRange!, c.Save.Competitions.TitlesBefore(int.MaxValue));
        var (least, most) = (Math.Max(range.minTeamGradeScore, Part(Least)), Math.Max(range.maxTeamGradeScore, Part(Most)));
        var free = FreeSchools();
        var drawn = new List<OtherSchool>();
        while (drawn.Count < Level.matchCount)
            drawn.Add(free.Except(drawn)
                .OrderBy(school => Math.Abs(school.StrengthAfter(titles) - Fitting(school)))
                // Some schools share the same girls. The player shouldn't meet a girl twice in a set.
                .ThenBy(school => drawn.Exists(other => other.Roster.Girls.Intersect(school.Roster.Girls).Any()))
                .ThenBy(school => state.lastRivals.Contains(school.Id))
                .ThenBy(_ => c.Random.Next()).First());
        foreach (var school in drawn) state.rivals.Add(new()
        {
            school = school.Id,
            strength = Unlike(Fitting(school)),
            stadiumId = Level.IsVip ? NationalStadium : Stadiums[c.Random.Next(Stadiums.Length)],
            weather = Skies.Draw(c, c.Random, sunny: 3),
            batFirst = c.Random.Next(2) == 0,
        });
        state.set.drawCount++;
        return All;

        int Fitting(OtherSchool school) => Math.Clamp(school.StrengthAfter(titles), least, most);

        // Most would be just as strong as the weakest that fits, and taken for one and the same.
        int Unlike(int strength)
        {
            int notch = strength / Notches * (strength < most ? 1 : -1);
            while (state.rivals.Exists(rival => rival.strength == strength)) strength += notch;
            return strength;
        }
    }

    /// The strength of the next opponent. 0 until she is drawn, because it depends on the club's strength on that day.
    public int NextStrength => state.clubStrength == 0 ? 0 : Set.IsBossSet ? Part(Captain)
        : state.rivals.ElementAtOrDefault(state.set.matchCount)?.strength ?? 0;

    /// Leaves out the captains of the stories, who are bosses here, and schools in the tournament, which have a different strength there.
    List<OtherSchool> FreeSchools()
    {
        var offered = c.Save.Competitions.Offered;
        var regulars = Master.CompetitionClass.Select(row => c.Content.Table<School>()
            .Get(c.Content.Table<Fixture>().Get(row.matchId)!.schoolId)!.name).ToHashSet();
        return [.. c.Content.OtherSchools.All.Where(school => !school.HasStory && !regulars.Contains(school.Name) && !offered.Contains(school.Id))];
    }

    public LeagueRival At(int number) => state.rivals.ElementAtOrDefault(number - 1) ?? throw new Refusal(Reason.NotPossible);

    public int CaptainOf(LeagueMatchLevel level) =>
        Fixtures.Detail(c.Content, level.Sets.First(set => set.IsBossSet).matchId).order!.GetCaptain()!.Character.CharacterProfileId;

    // The boss gets stronger while the player trains, up to a limit.
    MatchDetail BossMatch
    {
        get
        {
            var (match, schools, worthy) = (Fixtures.Detail(c.Content, Set.matchId), c.Content.OtherSchools, Part(Captain));
            if (match.order!.teamGradeScore < worthy)
                match.order = schools.TeamOf(schools.All.First(school => school.HasStory && school.Roster.Captain == CaptainOf(Level)), worthy);
            return match;
        }
    }

    // The school may no longer exist in a newer version.
    OtherSchool SchoolOf(LeagueRival rival) =>
        c.Content.OtherSchools.Get(rival.school) ?? c.Content.OtherSchools.All.MinBy(school => Math.Abs(school.Strength - rival.strength))!;

    MatchDetailOrder TeamOf(LeagueRival rival) => c.Content.OtherSchools.TeamOf(SchoolOf(rival), rival.strength);

    LeagueMatchPvpMatchInformation Information(LeagueRival rival)
    {
        var (school, order) = (SchoolOf(rival), TeamOf(rival));
        return new()
        {
            opponentUserId = (ulong)school.Id,
            captainMasterId = order.GetCaptain()!.skinCharacterId,
            uniform = school.Roster.Uniform,
            youthRank = rival.strength / StrengthARank,
            schoolName = school.Name,
            schoolSuffix = school.Suffix,
            teamGradeScore = order.teamGradeScore,
            epithetId = EpithetOf(school),
            isAgain = rival.isAgain,
            lastScore = rival.lastScore,
        };
    }

    LeagueMatchBossMatchInformation Boss
    {
        get
        {
            var match = BossMatch;
            return new()
            {
                schoolName = match.schoolName,
                schoolSuffix = match.schoolSuffix,
                captainMasterId = match.order!.GetCaptain()!.skinCharacterId,
                uniform = match.order.GetCaptain()!.uniform,
                teamGradeScore = match.order.teamGradeScore,
                bossClearRewardId = Set.clearRewardGroupId,
            };
        }
    }

    LeagueMatchBossOpponent BossOpponent
    {
        get
        {
            var match = BossMatch;
            return new()
            {
                batFirst = match.batFirst,
                stadiumId = match.stadiumId,
                weather = match.weather,
                schoolName = match.schoolName,
                schoolSuffix = match.schoolSuffix,
                order = match.order,
                bossWord = state is { bossDrawn: true, bossGreets: false } ? Set.drawWord
                    : state.bossWon is [var hers, var own] ? string.Format(Set.wonWord, hers, own) : Set.bossWord,
                isAgain = state.bossDrawn || state.bossWon.Length > 0,
                userHint = Set.userHint,
            };
        }
    }

    int EpithetOf(OtherSchool school) => c.Content.Table<Sister>().Get(school.Id)?.epithetId ?? 1 + school.Id % Epithets;

    // A player who trains between two attempts gets an advantage.
    int Part(double share)
    {
        if (state.clubStrength == 0) state.clubStrength = Townspeople.BestTeamOf(c);
        return (int)(share * state.clubStrength);
    }
}
