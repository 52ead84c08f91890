/*
 * Checks the sentences that a match and its result tell about remarkable things: hitless pitchers,
 * first hits, comebacks, the best player's deeds and what came of a half. Each test writes its own
 * game into a Scorebook: it sets the inning, lets OwnPlay or RivalPlay make at-bats, and puts them
 * into halves of the game. The book carries score, runners, outs and pitcher from one play to the
 * next, so plays have to be made in the order of the match, and some are made merely to set the
 * score. The expected words mostly come from the same localized texts that the code uses.
 */
using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Match;

public sealed class FeatTests
{
    /// <summary>
    /// xUnit makes a new instance for each case, so every case starts with an empty book.
    /// </summary>
    readonly Scorebook book = new();
    /// <summary>
    /// The codes of the results. Attributes can't read them, so the cases use digits: 1 to 4 for
    /// hits from the single to the home run, 5 for an error, 6 for an out.
    /// </summary>
    readonly LiveResult how = LuaHelper.Constant.LiveResult;

    static string Bottom => Localize.I.Get("MatchFieldBottom");

    /// <summary>
    /// In the second inning one batter has another result. An out (6) leaves the game perfect, an
    /// error (5) leaves it without a hit, and a hit (1) leaves nothing to tell.
    /// </summary>
    [Theory]
    [InlineData(5, 6, null)]        // too early
    [InlineData(6, 6, "MatchFieldPerfectGame")]
    [InlineData(7, 5, "MatchFieldNoHitter")]
    [InlineData(7, 1, null)]
    public void Of_a_pitcher_whom_nobody_has_hit(int innings, int oneResult, string? words)
    {
        // The book's own inning is the counter, so that each play is made in the inning of its
        // half.
        for (book.Inning = 1; book.Inning <= innings; book.Inning++)
        {
            var half = new Inning(book.Inning, true, false);
            // A single play with three outs stands for a whole half.
            half.atBats.Add(book.RivalPlay(book.Inning == 2 ? oneResult : how.strikeout, book.Inning, "---", outs: 3));
            book.Game.innings.Add(half);
        }
        string name = book.Game.innings[0].atBats[0].Pitcher.LastName;
        Assert.Equal(words == null ? null : Localize.I.Format(words, name, innings), Feats.OfPitchers(book.Game.innings[^1]));
    }

    [Theory]
    [InlineData(6, 1, "MatchResultLostPerfect")]
    [InlineData(5, 1, "MatchResultLostNoHits")]
    [InlineData(1, 1, null)]
    [InlineData(6, 0, null)]        // a draw
    public void Of_the_rivals_who_have_won_without_allowing_a_hit(int result, int runs, string? words)
    {
        var half = new Inning(1, false, true);
        half.atBats.AddRange([book.OwnPlay(how.strikeout, book.Pitcher, outs: 1), book.OwnPlay(result, book.Pitcher)]);
        book.Game.innings.Add(half);
        // Set directly, because none of the plays brings a run. The player's side has 0, so 1 is a
        // defeat and 0 a draw.
        book.Game.rivalScore = runs;
        Assert.Equal(words == null ? null : Localize.I.Format(words, half.atBats[0].Pitcher.LastName), Feats.OfVictors());
    }

    [Theory]
    [InlineData(7, false, true)]
    [InlineData(7, true, false)]
    [InlineData(6, false, false)]       // too early to think of a no-hitter
    public void Of_the_first_hit_that_ends_one(int inning, bool hasHit, bool ends)
    {
        book.Inning = inning;
        var half = new Inning(inning, true, false);
        // The second hit is the one asked about. If the batter before her has already had a hit,
        // it doesn't end anything.
        half.atBats.AddRange([book.RivalPlay(hasHit ? how.hit : how.strikeout, 0, "---"), book.RivalPlay(how.hit, 1, "1--")]);
        book.Game.innings.Add(half);
        Assert.Equal(ends ? Localize.I.Format("MatchFieldNoHitterLost", half.atBats[^1].Pitcher.LastName) : null, Feats.OfFirstHit(half.atBats[^1]));
    }

    /// Newer cards have higher ids.
    [Theory]
    [InlineData(1, 2, true)]
    [InlineData(1, 2, true, true)]
    [InlineData(2, 1, false)]       // she was in the club when these matches began
    [InlineData(2, 2, false)]
    public void Of_the_first_hit_for_the_club(ulong veteran, ulong batter, bool isTold, bool isHomer = false)
    {
        // An earlier match with the veteran's card. A batter with a higher id has come later: 2
        // after 1 is new, while 1 after 2 and 2 after 2 are not.
        Context.ResultStore.AddResult(new() { MatchRecords = [new() { TeamCharacter = new() { id = veteran } }] });
        var half = new Inning(1, false, true);
        book.Game.innings.Add(half);
        half.atBats.Add(book.OwnPlay(isHomer ? how.homerun : how.hit, batter));
        string words = Localize.I.Format(isHomer ? "MatchFieldFirstHomer" : "MatchFieldFirstHit", half.atBats[0].Batter.LastName);
        Assert.Equal(isTold ? words : null, Feats.OfFirstHit(half.atBats[0]));
        // Her second hit in the same game is no longer her first, whatever the case says about the
        // one before.
        half.atBats.Add(book.OwnPlay(how.hit, batter));
        Assert.Null(Feats.OfFirstHit(half.atBats[1]));
    }

    [Theory]
    [InlineData(MatchCommon.MatchType.Main, true)]
    [InlineData(MatchCommon.MatchType.Competition, false)]      // she has played in the tournament before
    [InlineData(MatchCommon.MatchType.Practice, false)]
    [InlineData(MatchCommon.MatchType.Adventure, false)]
    public void Of_the_first_hit_for_the_club_only_once(MatchCommon.MatchType type, bool isTold)
    {
        const ulong Batter = 2;
        book.Game.matchType = type;
        Context.ResultStore.AddResult(new() { MatchRecords = [new() { TeamCharacter = new() { id = 1 } }] });
        // In the competition the batter herself is in the stored result, so she isn't new there.
        // For the other types an older card is, and practice and adventure still tell nothing.
        ulong played = type == MatchCommon.MatchType.Competition ? Batter : 1;
        Context.CompetitionResultStore.AddResult(new() { CompetitionId = 1, MatchRecords = [new() { TeamCharacter = new() { id = played } }] });
        var half = new Inning(1, false, true);
        book.Game.innings.Add(half);
        half.atBats.Add(book.OwnPlay(how.hit, Batter));
        Assert.Equal(isTold, Feats.OfFirstHit(half.atBats[0]) != null);
    }

    /// <summary>
    /// Two hits are too few, and three in a row are told. After an out, a single, a double and a
    /// triple the home run is missing for the cycle. With all four hits she is praised for reaching
    /// base every time.
    /// </summary>
    [Theory]
    [InlineData("11", null)]
    [InlineData("112", "MatchFieldEveryTime")]
    [InlineData("1126", null)]
    [InlineData("6123", "MatchFieldCycle")]
    [InlineData("1234", "MatchFieldEveryTime")]
    public void Of_a_batter_whom_nobody_gets_out(string day, string? words)
    {
        const ulong batter = Scorebook.Rival;
        foreach (char result in day)
        {
            var atBat = book.RivalPlay(result - '0', 0, "---");
            // Her earlier results are read from her history, where they stand by serial number.
            // The at-bat that is asked about is made later and isn't entered.
            book.Game.rivalTeam.GetMember(batter)!.battingHistory.history[atBat.SerialNumber] = atBat;
        }
        var next = book.RivalPlay(how.strikeout, 0, "---");
        Assert.Equal(words == null ? null : Localize.I.Format(words, next.Batter.LastName, day.Length), Feats.OfBatter(next));
    }

    /// <param name="earlier">Earlier strikeouts by the same pitcher.</param>
    [Theory]
    [InlineData("1--", 1, 0, false)]
    [InlineData("1--", 2, 0, true)]
    [InlineData("---", 2, 0, false)]
    [InlineData("---", 0, 9, true)]
    [InlineData("---", 0, 10, false)]
    public void Of_a_strikeout_that_is_more_than_an_out(string bases, int outs, int earlier, bool isBig)
    {
        var history = book.Game.playerTeam.GetMember(book.Pitcher)!.pitchingHistory.history;
        // These strikeouts are already in her history, so with nine of them the next is the tenth,
        // which counts as big. The eleventh doesn't.
        for (int i = 0; i < earlier; i++)
        {
            var one = book.RivalPlay(how.strikeout, 0, "---");
            history[one.SerialNumber] = one;
        }
        // Not asked about itself: it leaves the runners and outs that the strikeout finds. With a
        // runner on first the strikeout is big after two outs but not after one, and with empty
        // bases not even after two.
        book.RivalPlay(how.hit, 1, bases, outs: outs);
        Assert.Equal(isBig, Feats.IsBigStrikeout(book.RivalPlay(how.strikeout, 2, bases, outs: 1)));
    }

    /// Each of these results is a half of the rivals.
    [Theory]
    [InlineData("666", 0, 1, "NoHits")]
    [InlineData("616", 1, 1, "OneHit")]
    [InlineData("616", 0, 1.2, "OneHit")]
    [InlineData("116", 0, 1.2, "Stronger")]
    [InlineData("116", 1, 1.2, "Stronger")]
    [InlineData("116", 0, 1, "Shutout")]
    [InlineData("116", 1, 1, null)]
    [InlineData("666", 3, 1.2, null)]       // not won
    public void Of_a_whole_team_after_a_victory(string halves, int runs, double recommended, string? feat)
    {
        foreach (char result in halves)
        {
            var half = new Inning(book.Inning, true, false);
            // The inning goes up after the play has been made, so half and play have the same
            // number.
            half.atBats.Add(book.RivalPlay(result == '1' ? how.hit : how.strikeout, book.Inning++, "---", outs: 3));
            book.Game.innings.Add(half);
        }
        (book.Game.playerScore, book.Game.rivalScore) = (2, runs);
        // The factor makes the recommended strength relative to the team's own: 1.2 means rivals
        // for whom a team 20 % stronger is advised. The cases also fix the order: one hit goes
        // before stronger rivals, and these before a shutout.
        Assert.Equal(feat == null ? null : Localize.I.Get($"MatchResultPraise{feat}"),
            Praise.Of(book.Game, (int)Math.Ceiling(book.Game.playerTeam.teamGradeScore * recommended)));
    }

    /// <param name="runs">The runs of the rivals, who bat first, and of the player's team, in turn.</param>
    [Theory]
    [InlineData(new[] { 3, 0, 0, 4 }, 1, 3)]
    [InlineData(new[] { 1, 0, 0, 2 }, 1, null)]     // only slightly behind, and early
    [InlineData(new[] { 1, 0, 0, 2 }, 8, 1)]
    [InlineData(new[] { 3, 0, 0, 3 }, 8, null)]     // not won
    [InlineData(new[] { 0, 2, 1, 0 }, 8, null)]
    public void Of_a_victory_that_nobody_expected(int[] runs, int firstInning, int? deficit)
    {
        AddHalves(runs, firstInning);
        // For 3, 0, 0, 4 the rivals lead 3-0 and lose 3-4, so the deficit is 3. Null means that no
        // comeback is seen, as with one run in the first inning, which does count in the eighth.
        Assert.Equal(deficit, Comeback.Of(book.Game)?.Deficit);
    }

    /// <param name="runs">As above.</param>
    [Theory]
    [InlineData(new[] { 0, 0, 2, 0, 7, 1 }, 7, 9)]
    [InlineData(new[] { 4, 0, 7, 1 }, 7, 8)]
    [InlineData(new[] { 0, 0, 3, 0, 4, 0 }, 3, 4)]
    [InlineData(new[] { 3, 3, 0, 0, 1, 0 }, 7, 9)]      // the final lead
    [InlineData(new[] { 9, 0, 0, 0, 12, 0 }, 1, 1)]      // it was already decided by then
    [InlineData(new[] { 0, 5, 5, 0, 1, 0 }, 8, 9)]       // a safe lead was lost, and the match in the tie-break
    public void Of_the_half_that_has_decided_a_defeat(int[] runs, int firstInning, int inning)
    {
        AddHalves(runs, firstInning);
        // Each case expects a half of the rivals. Without a deciding half the default is inning 0,
        // which no case expects, so the test fails instead of passing by chance.
        Assert.Equal((inning, false), TurningHalf.Of(book.Game) is { } half ? (half.Inning, half.IsOwn) : default);
    }

    /// <param name="hits">One hit of the best player in each inning, and how many runs it brings.</param>
    [Theory]
    [InlineData("41", 0, "MatchResultDeedFirst", "MatchResultDeedHomeRun1", 1)]
    [InlineData("1042", 1, "MatchResultDeedTide", "MatchResultDeedHomeRun2", 2)]      // the usual words alternate with others
    [InlineData("1021", 1, "MatchResultDeedTied", "MatchResultDeedDouble", 2)]
    [InlineData("1141", 0, "", "MatchResultDeedHomeRun1", 2)]       // her results name the home run, so nobody would understand why she mentions a single
    [InlineData("1010", 1, null, null, 0)]
    public void Of_the_best_batter(string hits, int behind, string? turn, string? hit, int inning)
    {
        // Any member but the pitcher, because her deeds as a pitcher would be told in other words.
        ulong batter = book.Game.playerTeam.members.First(member => member.id != book.Pitcher).id;
        // Belongs to no half. It puts the player's side behind by this many runs, so that the same
        // hit can tie the game or turn it.
        book.RivalPlay(how.hit, 0, "---", behind);
        // Two characters for each inning, the result and its runs. In "1042" she singles without a
        // run in the first, then hits a home run for two in the second, which makes 2-1 when her
        // side was one behind.
        for (int i = 0; i < hits.Length; i += 2)
        {
            book.Inning = i / 2 + 1;
            var half = new Inning(book.Inning, false, true);
            half.atBats.Add(book.OwnPlay(hits[i] - '0', batter, hits[i + 1] - '0'));
            book.Game.innings.Add(half);
        }
        // An empty turn means a deed that didn't change the lead and is told without such a word,
        // while a null hit means that nothing is told.
        string? words = hit == null ? null : Localize.I.Format("MatchResultDeed", inning, turn == "" ? "" : Localize.I.Get(turn!), Localize.I.Get(hit), Bottom);
        Assert.Equal(words, Deed.Of(book.Game, book.Of(batter)));
    }

    /// <param name="day">One play of the best player in each inning, and how many runs it brings.</param>
    [Theory]
    [InlineData("41312110", "サイクルヒット達成！")]
    [InlineData("41604260", "1回裏と3回裏にホームラン！")]
    [InlineData("102011", "3打席ぜんぶヒット！")]
    [InlineData("10206021", "4回裏に先制の", false)]
    [InlineData("416044", "3回裏に満塁ホームラン！")]        // rarer than two home runs
    public void Of_the_best_batter_and_her_rarest_deed(string day, string words, bool isAll = true)
    {
        // As in the test before, but the expected words are written out, because here the choice
        // among several deeds matters: a cycle, two home runs, three hits in three at-bats, or a
        // grand slam before two home runs.
        ulong batter = book.Game.playerTeam.members.First(member => member.id != book.Pitcher).id;
        for (int i = 0; i < day.Length; i += 2)
        {
            book.Inning = i / 2 + 1;
            var half = new Inning(book.Inning, false, true);
            half.atBats.Add(book.OwnPlay(day[i] - '0', batter, day[i + 1] - '0'));
            book.Game.innings.Add(half);
        }
        string? told = Deed.Of(book.Game, book.Of(batter));
        Assert.StartsWith(words, told);
        // Where isAll is false, the sentence goes on after the tested beginning.
        if (isAll) Assert.Equal(words, told);
    }

    /// She and her team don't say the same.
    /// <param name="hits">Hits that she has allowed in seven innings.</param>
    [Theory]
    [InlineData(3, true, null)]
    [InlineData(1, true, null)]
    [InlineData(0, false, "NoHits")]
    public void Of_a_pitcher_who_has_shut_them_out(int hits, bool tells, string? praise)
    {
        for (book.Inning = 1; book.Inning <= 7; book.Inning++)
        {
            var half = new Inning(book.Inning, true, false);
            // The hits are spread over the first innings, one in each, and none leads to a run.
            if (book.Inning <= hits) half.atBats.Add(book.RivalPlay(how.hit, 0, "---"));
            for (int batter = 1; batter <= 3; batter++) half.atBats.Add(book.RivalPlay(how.defencedOut, batter, "---", outs: 1));
            book.Game.innings.Add(half);
        }
        // Two runs for her side make it a victory, since the rivals have none.
        book.Game.playerScore = 2;
        var best = book.Of(book.Pitcher);
        Assert.Equal(tells ? Localize.I.Format("MatchResultDeedShutout", hits) : null, Deed.Of(book.Game, best));
        // Without any hit the team's praise tells it and her own words stay away. With one or
        // three hits she tells of the shutout herself, and the praise, which knows the best player
        // here, is silent.
        Assert.Equal(praise == null ? null : Localize.I.Get($"MatchResultPraise{praise}"), Praise.Of(book.Game, best: best));
    }

    /// Her innings, strikeouts and runs are shown below the text.
    /// <param name="halves">The leadoff batter's result in each half: - an out, 1 a single, 2 a double without a run, H a home
    /// run.</param>
    [Theory]
    [InlineData("H------", false, "Complete", 0)]
    [InlineData("-------", true, "NoHits", 0)]
    [InlineData("22-1---", true, "Jams", 2)]
    [InlineData("H1-----", true, "Hits", 2)]
    [InlineData("H111111", true, null, 0)]
    public void Of_a_pitcher_they_are_no_figures(string halves, bool isRelieved, string? words, int count)
    {
        ulong starter = book.Pitcher;
        // Seven characters are seven innings. The counter stands at 8 afterwards, so a reliever
        // gets the half that follows.
        for (book.Inning = 1; book.Inning <= halves.Length; book.Inning++) Face(halves[book.Inning - 1]);
        if (isRelieved)
        {
            // Plays belong to the book's current pitcher, so she has to be replaced before the
            // next half is made.
            book.Pitcher = book.Game.playerTeam.members.First(member => member.id != starter).id;
            Face('-');
            book.Game.innings[^1].atBats.ForEach(book.Game.Record.CalculateRecordData);
        }
        // "22-1---" counts two jams, the innings with a runner on second, and not the one with a
        // single. "H1-----" has two hits. Seven hits in "H111111" are nothing to tell.
        Assert.Equal(words == null ? null : Localize.I.Format($"MatchResultDeed{words}", count), Deed.Of(book.Game, book.Of(starter)));

        // Makes a half of an optional leadoff hit and three outs. The batter stands on the base
        // that her hit is worth, or is home with a run after a home run.
        void Face(char leadoff)
        {
            var half = new Inning(book.Inning, true, false);
            if (leadoff != '-')
                half.atBats.Add(book.RivalPlay(leadoff switch { '1' => how.hit, '2' => how.twoBaseHit, _ => how.homerun }, 0,
                    leadoff switch { '1' => "0--", '2' => "-0-", _ => "---" }, leadoff == 'H' ? 1 : 0));
            for (int batter = 1; batter <= 3; batter++) half.atBats.Add(book.RivalPlay(how.defencedOut, batter, "---", outs: 1));
            book.Game.innings.Add(half);
        }
    }

    /// <param name="plays">The plays of consecutive batters, each with its runs. The side was two runs behind.</param>
    /// <param name="decider">The batter whose play is named for the half.</param>
    [Theory]
    [InlineData("112241", 1)]       // neither the first nor the last play
    [InlineData("124142", 1)]       // taking the lead counts more than the tie
    [InlineData("111112", 2)]
    [InlineData("1011", 1)]
    [InlineData("1152", null)]      // an error
    [InlineData("121143", 1)]
    [InlineData("121143", 2, 3)]    // early in the match, the play with the most runs counts
    public void Of_a_half_that_has_brought_runs(string plays, int? decider, int inning = 8)
    {
        ulong[] batters = [.. book.Game.playerTeam.members.Select(member => member.id)];
        book.Inning = inning;
        // Gives the rivals a lead of two runs, so that a play of the half can tie the game or take
        // the lead.
        book.RivalPlay(how.hit, 0, "---", 2);
        var half = new Inning(inning, false, true);
        // Each pair is the play of the next batter. In "124142" the first ties it at 2-2, the
        // second makes it 3-2, and the third adds two runs. The second is named, because she took
        // the lead.
        for (int i = 0; i < plays.Length; i += 2)
            half.atBats.Add(book.OwnPlay(plays[i] == '5' ? how.errored : plays[i] - '0', batters[i / 2], plays[i + 1] - '0'));
        // Compares the member whose face is shown. After an error nobody has earned it, and it is
        // null.
        Assert.Equal(decider is { } one ? batters[one] : null, Game.Sequence.HalfResult.Of(half).Face?.memberId);
    }

    /// A run is valuable to the side that scores it.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_a_half_with_one_precious_run(bool isOwn)
    {
        book.Inning = 8;
        // The other side gets two runs first, so in both cases the run of the half makes it 1-2
        // late in the match.
        if (isOwn) book.RivalPlay(how.hit, 0, "---", 2); else book.OwnPlay(how.hit, book.Game.playerTeam.members[0].id, 2);
        Inning half = new(8, false, isOwn);
        half.atBats.Add(isOwn ? book.OwnPlay(how.hit, book.Game.playerTeam.members[0].id, 1, 0, "-1-") : book.RivalPlay(how.hit, 1, "-1-", 1));
        // The text speaks for the player's side, so the same run of the rivals isn't called
        // precious.
        Assert.Equal(isOwn, Game.Sequence.HalfResult.Of(half).Words.Contains("貴重な"));
    }

    /// The most dangerous moment, with all runners.
    /// <param name="bases">After each hit.</param>
    [Theory]
    [InlineData("満塁", "0--", "10-", "210")]
    [InlineData("走者一、二塁", "0--", "10-")]
    [InlineData("走者三塁", "--0")]
    public void Of_a_half_that_was_survived(string told, params string[] bases)
    {
        Inning half = new(5, true, false);
        // The digits are the batters on first, second and third. After three singles "210" has the
        // third batter on first and the first one on third, so the bases are full.
        half.atBats.AddRange(bases.Select((after, batter) => book.RivalPlay(how.hit, batter, after)));
        // The outs leave the runners where they are, and their batters are numbered on after the
        // hits.
        for (int batter = 0; batter < MatchCommon.OutCountMax; batter++)
            half.atBats.Add(book.RivalPlay(how.defencedOut, bases.Length + batter, bases[^1], outs: 1));
        Assert.Contains($"、{told}のピンチ", Game.Sequence.HalfResult.Of(half).Words);
    }

    /// Strikeouts of the pitcher before her aren't hers.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_a_half_that_was_survived_with_strikeouts(bool isRelieved)
    {
        Inning half = new(5, true, false);
        half.atBats.AddRange([book.RivalPlay(how.hit, 0, "-0-"), book.RivalPlay(how.strikeout, 1, "-0-", outs: 1), book.RivalPlay(how.strikeout, 2, "-0-", outs: 1)]);
        // Changed between the second and the third strikeout, so the last pitcher has just one of
        // the three, and the text mustn't credit her with all.
        if (isRelieved) book.Pitcher = book.Game.playerTeam.members.First(member => member.id != book.Pitcher).id;
        half.atBats.Add(book.RivalPlay(how.strikeout, 3, "-0-", outs: 1));
        Assert.Equal(!isRelieved, Game.Sequence.HalfResult.Of(half).Words.Contains("奪三振"));
    }

    /// The runners when the last batter came up, although a double play removes one of them.
    [Fact]
    public void Of_a_half_that_ends_with_a_double_play()
    {
        Inning half = new(8, true, true);
        ulong batter = book.Game.playerTeam.members[0].id;
        // The hit leaves the bases full with one out. The double play ends the half with "-21",
        // but the text has to name what the last batter found.
        half.atBats.AddRange(book.OwnPlay(how.hit, batter, outs: 1, bases: "210"), book.OwnPlay(how.doublePlay, batter, outs: 2, bases: "-21"));
        Assert.Contains("：満塁。", Game.Sequence.HalfResult.Of(half).Words);
    }

    /// <summary>
    /// Three batters struck out in a row have a phrase of their own. With a hit in the half, the
    /// three strikeouts are merely counted.
    /// </summary>
    [Theory]
    [InlineData(0, "三者三振")]
    [InlineData(1, "三つの三振")]
    public void Of_a_half_with_three_strikeouts(int hits, string told)
    {
        Inning half = new(5, true, false);
        for (int batter = 0; batter < hits; batter++) half.atBats.Add(book.RivalPlay(how.hit, batter, "0--"));
        for (int batter = 0; batter < MatchCommon.OutCountMax; batter++)
            half.atBats.Add(book.RivalPlay(how.strikeout, hits + batter, hits > 0 ? "0--" : "---", outs: 1));
        Assert.Contains(told, Game.Sequence.HalfResult.Of(half).Words);
    }

    [Fact]
    public void Whoever_ends_a_quiet_half_is_praised()
    {
        Inning half = new(6, true, false);
        for (int batter = 0; batter < MatchCommon.OutCountMax; batter++)
        {
            // A new pitcher comes in for the last out, so the face shows whether the first pitcher
            // or the one who ended the half is taken.
            if (batter == MatchCommon.OutCountMax - 1) book.Pitcher = book.Game.playerTeam.members.First(member => member.id != book.Pitcher).id;
            half.atBats.Add(book.RivalPlay(how.defencedOut, batter, "---", outs: 1));
        }
        Assert.Equal(book.Pitcher, Game.Sequence.HalfResult.Of(half).Face?.memberId);
    }

    /// Both sides have taken the lead meanwhile, and the bigger play didn't help in the end.
    [Fact]
    public void Of_halves_that_nobody_has_seen()
    {
        book.Inning = 8;
        book.RivalPlay(how.hit, 0, "---", 2);
        // Turns 0-2 into 4-2. The rivals' three runs in the ninth then make it 4-5, so the smaller
        // home run is the one that counts in the end.
        var own = book.OwnPlay(how.homerun, book.Game.playerTeam.members[0].id, 4);
        book.Inning = 9;
        var last = book.RivalPlay(how.homerun, 1, "---", 3);
        Inning eighth = new(8, true, true);
        eighth.atBats.Add(own);
        (Inning, IUsableAtBat)[] plays = [(eighth, own), (new(9, false, false), last)];
        Assert.Equal(last.Batter.memberId, Game.Sequence.HalfResult.Of(plays)?.Face?.memberId);
        // the player has seen the other play
        Assert.Equal(own.Batter.memberId, Game.Sequence.HalfResult.Of(plays, new HashSet<IUsableAtBat> { last })?.Face?.memberId);
    }

    /// The same runs as on the scoreboard, although the player has seen one of them.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_a_half_all_runs_are_told(bool isOver)
    {
        Inning half = new(7, false, true);
        var batter = book.Game.playerTeam.members[0].id;
        // One run and two runs, so the scoreboard shows 3 for the half.
        half.atBats.AddRange(book.OwnPlay(how.homerun, batter, 1), book.OwnPlay(how.hit, batter, 2));
        if (isOver) half.atBats.Add(book.OwnPlay(how.strikeout, batter, 0, outs: 3));
        // When the half is over, the home run that the player has seen is no longer among the
        // plays handed in. Its run still has to be in the total.
        string words = Game.Sequence.HalfResult.Of([.. half.atBats.Skip(isOver ? 1 : 0).Select(play => (half, play))],
            new HashSet<IUsableAtBat> { half.atBats[0] })!.Words;
        Assert.Contains("3点", words);
        // nobody has batted in all of them
        Assert.EndsWith(Localize.I.Format("MatchHalfDeedAmong", half.atBats[1].Batter.LastName, Deed.NameOf(half.atBats[1])), words);
    }

    /// <param name="others">Runs of another hit besides the two home runs.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Home_runs_that_have_brought_all_runs_are_told_together(int others)
    {
        Inning half = new(7, false, true);
        var batters = book.Game.playerTeam.members;
        // The two home runs bring two runs. If the third hit brings none, they have brought all,
        // and their batters are named together. With one more run, that sentence would be wrong.
        half.atBats.AddRange(book.OwnPlay(how.homerun, batters[0].id, 1), book.OwnPlay(how.homerun, batters[1].id, 1),
            book.OwnPlay(how.hit, batters[2].id, others));
        string names = Localize.I.List(half.atBats.Take(2).Select(play => play.Batter.LastName));
        Assert.Equal(others == 0, Game.Sequence.HalfResult.Of(half).Words.EndsWith(Localize.I.Format("MatchHalfHomers", names)));
    }

    /// Named after the runner who scores, because the batter has only caused two outs.
    [Fact]
    public void Of_a_run_on_a_double_play()
    {
        Inning half = new(5, true, false);
        // Batter 3 waits on third and scores while batter 4 causes two outs. No face is shown, and
        // the name comes from HomeBy.
        half.atBats.AddRange(book.RivalPlay(how.hit, 3, "--3"), book.RivalPlay(how.doublePlay, 4, "---", runs: 1, outs: 2));
        var told = Game.Sequence.HalfResult.Of(half);
        Assert.Null(told.Face);
        Assert.EndsWith(Localize.I.Format("MatchHalfDoublePlay", Game.Sequence.HalfResult.HomeBy(half.atBats[1])), told.Words);
    }

    /// It has saved her team from a worse result.
    [Fact]
    public void Of_a_double_play_that_ends_a_half_with_runs()
    {
        Inning half = new(8, true, false);
        // Here the run has come in before the double play, which brings none itself. So the
        // pitcher gets the face, and the words name both the lost run and the double play.
        half.atBats.AddRange(book.RivalPlay(how.hit, 3, "0--", runs: 1, outs: 1), book.RivalPlay(how.doublePlay, 4, "---", outs: 3));
        var told = Game.Sequence.HalfResult.Of(half);
        Assert.Equal(book.Pitcher, told.Face?.memberId);
        Assert.EndsWith(Localize.I.Format("MatchHalfLostThenDoublePlay", "", 1), told.Words);
    }

    /// The rivals lead until her team takes the final lead, and don't score again.
    /// <param name="isHers">The deciding hit is by the best player, who has also hit a home run before.</param>
    [Theory]
    [InlineData(8, 0, true, "MatchResultDeed")]
    [InlineData(8, 0, false, "MatchResultWinnerHit")]
    [InlineData(8, 5, false, "MatchResultWinner")]
    [InlineData(3, 0, false, null)]       // a lot has happened since
    public void Of_who_took_the_lead_for_good(int inning, int result, bool isHers, string? words)
    {
        ulong[] batters = [.. book.Game.playerTeam.members.Where(member => member.id != book.Pitcher).Select(member => member.id).Take(2)];
        // The rivals lead 1-0, the home run in the second ties it, and the next run of the
        // player's side makes it 2-1 for good.
        book.RivalPlay(how.hit, 0, "---", 1);
        AddOwn(2, how.homerun, batters[0]);
        // In the cases 0 stands for an ordinary hit, whose code an attribute can't read. The 5 is
        // an error, so the winner is named without a hit.
        var play = AddOwn(inning, result == 0 ? how.hit : result, batters[isHers ? 0 : 1]);
        var best = book.Of(batters[0]);
        string turn = Localize.I.Get("MatchResultDeedLead"), hit = Localize.I.Get("MatchResultDeedSingle");
        // Null when the hit is the best player's own, because her deed already tells it and nobody
        // should read it twice.
        Assert.Equal(isHers || words == null ? null : Localize.I.Format(words, play.Batter.LastName, inning, Bottom, turn + hit), Deed.OfFinisher(book.Game, best));
        if (isHers) Assert.Equal(Localize.I.Format(words!, inning, turn, hit, Bottom), Deed.Of(book.Game, best));

        // Each play gets a half of its own in the bottom of the inning. The inning has to be set
        // before the play is made.
        IUsableAtBat AddOwn(int number, int result, ulong batter)
        {
            book.Inning = number;
            var half = new Inning(number, false, true);
            half.atBats.Add(book.OwnPlay(result, batter, 1));
            book.Game.innings.Add(half);
            return half.atBats[0];
        }
    }

    /// The best player has tied the game, and another one ends it.
    [Theory]
    [InlineData(4, "MatchResultFinisherHit")]
    [InlineData(5, "MatchResultFinisher")]
    public void Of_who_ended_the_match(int result, string words)
    {
        ulong[] batters = [.. book.Game.playerTeam.members.Where(member => member.id != book.Pitcher).Select(member => member.id).Take(2)];
        book.Inning = 9;
        book.RivalPlay(how.hit, 0, "---", 1);
        var half = new Inning(9, false, true);
        // The best player's home run makes it 1-1 and the next play 2-1, which ends the match in
        // the bottom of the ninth. With 5 it ends by an error, and then no hit is named.
        half.atBats.AddRange(book.OwnPlay(how.homerun, batters[0], 1), book.OwnPlay(result, batters[1], 1));
        book.Game.innings.Add(half);
        Assert.Equal(Localize.I.Format(words, half.atBats[1].Batter.LastName, Localize.I.Get("MatchResultDeedHomeRun1")),
            Deed.OfFinisher(book.Game, book.Of(batters[0])));
        // If the one who ended it is the best player herself, there is no other finisher to
        // mention.
        Assert.Null(Deed.OfFinisher(book.Game, book.Of(batters[1])));
    }

    /// <summary>
    /// Adds halves in turn, the rivals first, and ends with the final score in the game. It needs
    /// at least one half, because that score is taken from the last one.
    /// </summary>
    void AddHalves(int[] runs, int firstInning = 1, bool leavesRunnerOnSecond = false)
    {
        foreach (var (i, scored) in runs.Index())
        {
            // Odd places are the player's side, and two places make an inning. With a first inning
            // of 7, place 3 is the bottom of the eighth.
            var (isOwn, number) = (i % 2 == 1, i / 2 + firstInning);
            book.Inning = number;
            var half = new Inning(number, !isOwn, isOwn);
            // Each half begins with a strikeout, so that its runs come from the second play and
            // not from the first.
            half.atBats.Add(isOwn ? book.OwnPlay(how.strikeout, book.Pitcher, 0) : book.RivalPlay(how.strikeout, 0, "---"));
            half.atBats.Add(isOwn ? book.OwnPlay(how.hit, book.Pitcher, scored) : book.RivalPlay(how.hit, 0, leavesRunnerOnSecond ? "-1-" : "---", scored));
            book.Game.innings.Add(half);
        }
        // The plays have carried the score along, so the end of the last half has the final one
        // for both sides.
        var end = book.Game.innings[^1].EndSituation!;
        (book.Game.playerScore, book.Game.rivalScore) = (end.playerScore, end.rivalScore);
    }

    /// <param name="runs">As above.</param>
    [Theory]
    [InlineData(new[] { 0, 0, 0, 0 }, false, "Scoreless")]
    [InlineData(new[] { 2, 0, 0, 2 }, false, "CaughtUp", 2)]
    [InlineData(new[] { 0, 1, 1, 0 }, false, "Caught", 2)]
    [InlineData(new[] { 0, 1, 1, 0 }, true, "WalkOff")]
    public void Of_both_teams_after_a_draw(int[] runs, bool leavesRunnerOnSecond, string words, int? figure = null)
    {
        AddHalves(runs, leavesRunnerOnSecond: leavesRunnerOnSecond);
        // With 2, 0, 0, 2 the player's side was behind and caught up, with 0, 1, 1, 0 it led and
        // was caught. If the rivals leave a runner on second in that game, the narrow escape is
        // told instead. Cases without a figure pass 0.
        Assert.Equal(Localize.I.Format($"MatchResultDrawn{words}", figure ?? 0), CloseCall.Of(book.Game));
    }
}
