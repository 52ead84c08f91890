/*
 * Play looks up an ending by name, sets up a new school with Begin, lets PlayUntil simulate
 * matches until one has the wanted outcome, fills in default rewards and ranks, and lets the
 * ending's Dress change them. The other public methods use the same setup to open single screens
 * or dialogs. State is passed through the global Player and Context: Begin fills the player's
 * data, and PlayUntil leaves its last match in Context.GameData, which Play and Compete read
 * afterwards. Begin therefore has to come first, and Dress last.
 */
using System.Globalization;
using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchResult;
using Quorvin.Tutorial;
using MatchType = Quorvin.Match.MatchCommon.MatchType;
using Results = Quorvin.Scene.MatchResultScene;

namespace Quorvin.Workbench.Baseball;

/// Matches that have just ended in every mode, as arguments for the result screen. They were
/// really played by a new school; the server's data is simulated here.
static class Endings
{
    /// <summary>
    /// Partner is the id of a character's profile, while Rival is a place in the exhibition's list
    /// of schools. LastSeed is an exclusive limit: the seeds run from 1 to 199.
    /// </summary>
    const int Partner = 1, Rival = 3, LastSeed = 200, LastInning = 12;

    /// <summary>
    /// LostByErrors is a special case of Lost. PlayUntil reports it only on request, so a match
    /// found for Lost may have a weak spot as well.
    /// </summary>
    enum Outcome { Won, Lost, LostByErrors, Drawn }

    /// <summary>
    /// Each language other than English falls back to Japanese.
    /// </summary>
    internal static string Language => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "en" ? "en" : "ja";

    /// <summary>
    /// The numbers are id and quantity, in this order: Book is four of item 8000, and Gems are 30
    /// of resource 1.
    /// </summary>
    static readonly MatchReward Ticket = Reward("Item::GachaTicket", 1, 1), Book = Reward("Item::SkillBook", 8000, 4), Card = Reward("Character", 1050011, 1),
        Gems = Reward("PointResource::Star", 1, 30);

    /// <summary>
    /// Type and Outcome select the match to simulate, and Dress then edits the argument that Play
    /// has filled with defaults. An ending only has to state what differs: "main" changes nothing
    /// and shows a Ticket and a Book, while "main-lost" empties the drops.
    /// </summary>
    static readonly Dictionary<string, (MatchType Type, Outcome Outcome, Action<Results.Argument> Dress)> All = new()
    {
        ["main"] = (MatchType.Main, Outcome.Won, _ => { }),
        ["main-lost"] = (MatchType.Main, Outcome.Lost, match => match.Result!.dropRewards = []),
        ["main-lost-strong"] = (MatchType.Main, Outcome.Lost, match =>
        {
            match.Result!.dropRewards = [];
            // Replaces the default, which lies 840 above the team's own grade score, so that the
            // recommendation is no longer out of the team's reach.
            match.MainMatchParam.RecommendedStrength = 1;
        }),
        ["main-lost-errors"] = (MatchType.Main, Outcome.LostByErrors, match => match.Result!.dropRewards = []),
        ["main-drawn"] = (MatchType.Main, Outcome.Drawn, match => (match.Result!.dropRewards, match.MainMatchParam.StageId) = ([], 1001101103)),
        ["main-called"] = (MatchType.Main, Outcome.Won, match => match.InningScores = match.Bat1St == Results.Bat1st.Left
            ? new() { top = [2, 0, 6, 3, 1], bottom = [0, 0, 0, 0, 0] } : new() { top = [0, 0, 0, 0, 0], bottom = [2, 0, 6, 3, 1] }),
        ["main-first-clear"] = (MatchType.Main, Outcome.Won, match =>
        {
            (match.Result!.firstWinRewards, match.Result.yellRewards) = ([Gems, Ticket], [Gems, Book]);
            match.MainMatchParam.StageId = 1001101103;
        }),
        ["main-condition"] = (MatchType.Main, Outcome.Won, match =>
        {
            (match.VictoryConditionType, match.IsVictoryPerMatch) = (Match.VictoryCondition.Common.Type.WinningStreak, true);
            // The streak stands at one of the two that the condition asks for.
            match.VictoryConditionState = new() { winningStreakConditionCount = 2, winningStreakCurrentCount = 1 };
            match.MainMatchParam.StageId = 1001101108;
        }),
        ["main-condition-missed"] = (MatchType.Main, Outcome.Won, match =>
        {
            match.VictoryConditionType = Match.VictoryCondition.Common.Type.Loss;
            match.VictoryConditionState = new() { winningStreakConditionCount = 1, conditionCount = 3 };
            match.MainMatchParam.StageId = 1001102107;
        }),
        ["main-rank-up"] = (MatchType.Main, Outcome.Won, match =>
        {
            // The gain and the new rank are set separately, and nothing derives one from the
            // other, so they have to be changed together. The values before the match stay in the
            // Pre fields that Play has filled.
            match.Result!.gainYouthPoint = 260;
            (match.AfterUser!.youthRank, match.AfterUser.actMax, match.AfterUser.act, match.AfterUser.youthPoint) = (3, 64, 124, 20);
        }),
        ["main-daruma"] = (MatchType.Main, Outcome.Won, match => match.Result!.dropRewards = [Reward("Character", 2000011, 99)]),
        ["main-card"] = (MatchType.Main, Outcome.Won, match => match.Result!.dropRewards = [Card, Ticket]),
        ["main-resumed"] = (MatchType.Main, Outcome.Won, match => match.RestoreGame = true),
        ["ranking"] = (MatchType.RankingMatch, Outcome.Won, match =>
        {
            match.Result!.gainYell = 2500;      // unlocks the next difficulty
            // The best scores are listed in ascending order, and the rank goes from 120 to 84.
            match.RankingMatchParam = new()
            {
                RankingId = 1, RankingTopDisplayedRank = 120, AfterRank = 84, RankingPreBestScores = [900, 1400, 2100], TotalScoreBonus = 125,
                PreRankingTotalPoint = 4400, DifficultyId = 1,
            };
        }),
        ["scarecrow"] = (MatchType.Scarecrow, Outcome.Won, match => match.ScarecrowMatchParam = new()
        {
            ScarecrowId = 1, ScarecrowTopDisplayedRank = 50, AfterRank = 41, ScarecrowPreBestScores = [300, 500], PreScarecrowMatchCount = 2,
        }),
        ["league"] = (MatchType.LeagueMatch, Outcome.Won, match => EnterLeague(match, set: 0)),
        ["league-awakening"] = (MatchType.LeagueMatch, Outcome.Won, match =>
        {
            EnterLeague(match, set: 0);
            NearAwakening(match, budget: 16_481);
        }),
        ["league-boss"] = (MatchType.LeagueMatch, Outcome.Won, match => EnterLeague(match, set: 2)),
        ["league-platinum"] = (MatchType.LeagueMatch, Outcome.Won, match => EnterLeague(match, set: 0, level: 9)),
        ["league-set"] = (MatchType.LeagueMatch, Outcome.Won, match =>
        {
            // Does without EnterLeague, so this ending stores no running set and keeps the default
            // drops and club budget.
            match.LeagueMatchParam = new() { leagueMatchLevelId = 1 };
            match.Result!.setClearRewards = [Gems, Ticket, Book, Reward("Item::Medal", 1, 3), Reward("Item::RecoverItem", 901, 1)];
            match.Result.dailyRewards = [Gems, Reward("PointResource::PocketMoney", 2, 500)];
        }),
        ["league-lost"] = (MatchType.LeagueMatch, Outcome.Lost, match =>
        {
            // Like the finished set, this doesn't call EnterLeague. The drops are emptied here,
            // but the default gain of club budget remains.
            match.LeagueMatchParam = new() { leagueMatchLevelId = 1 };
            (match.Result!.dropRewards, match.Result.dailyRewards) = ([], [Reward("Item::Medal", 1, 20), Reward("PointResource::ClubBudget", 3, 5000)]);
        }),
        ["league-lost-again"] = (MatchType.LeagueMatch, Outcome.Lost, match => EnterLeague(match, set: 0)),
        ["league-lost-near"] = (MatchType.LeagueMatch, Outcome.Lost, match =>
        {
            // Has to come first, because the next line changes the set that this call stores.
            EnterLeague(match, set: 0);
            (Player.LeagueMatchStatusController.Data!.set!.matchCount, Player.LeagueMatchStatusController.Data.set.winCount) = (1, 1);
        }),
        ["league-drawn"] = (MatchType.LeagueMatch, Outcome.Drawn, match => EnterLeague(match, set: 0)),
        ["league-boss-lost"] = (MatchType.LeagueMatch, Outcome.Lost, match => EnterLeague(match, set: 2)),
        ["competition"] = (MatchType.Competition, Outcome.Won, match => Compete(match, 1, 1, change: 47)),
        ["competition-up"] = (MatchType.Competition, Outcome.Won, match => Compete(match, 1, 2, change: 90)),
        ["competition-news"] = (MatchType.Competition, Outcome.Won, match => Compete(match, 3, 4, change: 60)),
        ["competition-drawn"] = (MatchType.Competition, Outcome.Drawn, match => Compete(match, 1, 1, change: 0)),
        ["practice"] = (MatchType.Practice, Outcome.Won, match => match.Result = new() { dropRewards = [] }),
        ["adventure"] = (MatchType.Adventure, Outcome.Won,
            match => match.AdventureMatchParam = new() { isClearWinCondition = true, resource = new() { point = 10, trustPoint = 3 } }),
    };

    public static IEnumerable<string> Names => All.Keys;

    /// The player's data is that of a new school at the end of the match.
    public static Results.Argument Play(string name)
    {
        // An unknown name fails before any data of the player is replaced, and the message lists
        // the valid ones.
        if (!All.TryGetValue(name, out var ending)) throw new FileNotFoundException($"there is no result '{name}', only {string.Join(", ", Names)}");
        // Loads the content and the player's data, on which the simulated match and the values
        // below are based.
        var school = Begin();
        var result = PlayUntil(ending.Type, ending.Outcome);
        (result.PreYouthRank, result.PreYouthPoint, result.PreActMax) = (school.user.youthRank, school.user.youthPoint, school.user.actMax);
        (result.AfterUser, result.MatchGradeEvaluateGroupId) = (school.user.Copy(), 1);
        // The same 40 points as gainYouthPoint below; both have to change together. The points
        // before the match are kept in PreYouthPoint.
        result.AfterUser.youthPoint += 40;
        // Set for each match type, not just for the main one. The team's grade score can be read
        // only now, since PlayUntil has put the match into Context.GameData.
        result.MainMatchParam = new()
            { ChapterId = 1001101, PreMainTotalEvaluationPoint = 800, StairSceneArgument = new(),
                RecommendedStrength = Context.GameData!.playerTeam.teamGradeScore + 840 };
        (result.PreTrustPointDetails, result.AfterTrustPointDetails) =
            (new() { characterProfileId = Partner, trustPoint = 10 }, new() { characterProfileId = Partner, trustPoint = 25 });
        result.Result = new()
        {
            gainYell = 640,
            gainYellDetails =
            [
                new() { id = 101, count = 1 }, new() { id = 108, count = 2 }, new() { id = 109, count = 4 },
                new() { id = 113, count = 1 }, new() { id = 116, count = 1 }, new() { id = 117, count = 1 },
            ],
            gainCharacterExp = 1900, gainYouthPoint = 40, gainClubBudget = 3200, dropRewards = [Ticket, Book],
        };
        // Runs last, because it edits or replaces the defaults above: "practice" puts a new Result
        // in place of the whole one, and most main endings just change a few fields.
        ending.Dress(result);
        return result;
    }

    /// <summary>
    /// Puts the match into a running set of the league, without drops or club budget. The set is a
    /// position in the level's list, starting at 0, so 2 is the third one; the level must exist and
    /// have that many sets.
    /// </summary>
    static void EnterLeague(Results.Argument match, int set, int level = 1)
    {
        match.LeagueMatchParam = new() { leagueMatchLevelId = level };
        (match.Result!.dropRewards, match.Result.gainClubBudget) = ([], 0);
        // The status belongs to the global player and not to the argument, so it outlives this
        // result.
        Player.LeagueMatchStatusController.Set(new()
        {
            leagueMatchLevelId = level, nextVipRateRewardId = 1,
            set = new() { leagueMatchSetId = Manager.Master.LeagueMatchLevel.Get(level)!.Sets[set].id },
        });
    }

    // Only the club budget is missing.
    static void NearAwakening(Results.Argument match, ulong budget)
    {
        // The first girl of the starting members becomes one with a known id. The id is changed
        // before her highest level and her awakening are looked up, so that both are asked for the
        // new character.
        var girl = Player.Team.Data!.order!.GetStartingMembers()[0].Character!;
        girl.characterId = 1010021;
        girl.level = girl.GetMaxLevel();
        // Adds the required amount of each material, so that none of them stands in the way.
        foreach (var crystal in Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(girl.GetAwakening()!.id))
            Player.Item.AddOrUpdateItem(new() { ItemType = ItemType.AwakeningMaterial, ItemId = crystal.awakeningMaterialId, Amount = crystal.amount });
        // The stored user and the one in the result get the same budget, so that they agree
        // whichever is read.
        Player.User.User!.clubBudget = match.AfterUser!.clubBudget = budget;
        // No other girl can be helped at once.
        Player.User.User.skillPoints = new();
        Player.MaterialCharacter.Set(new() { materials = [] }, forceNotify: true);
    }

    /// Opens the result of the match from any screen.
    public static void Enter(string name)
    {
        Results.ChangeScene(Play(name));
    }

    /// Shows any victory as the first one.
    public static void ShowFirst()
    {
        Begin();
        // The returned argument isn't needed here. The call matters for the finished match that it
        // leaves in Context.GameData.
        PlayUntil(MatchType.Main, Outcome.Won);
        var canvas = Layouts.Parse("<Canvas />").Copy();
        Layouts.Get("Tutorial/FirstVictory").Copy<FirstVictory>(canvas)
            .Enter(Manager.Master.Tactic.First(order => order.groupId == TacticGroup.SwingForContact), () => { });
    }

    /// Opens the screen with both teams from any screen.
    public static void Meet(int rival)
    {
        Begin();
        var exhibition = new Exhibition(Language);
        // The parameter is a rival's number, which PlaceOf translates into the position in Schools
        // that Start expects.
        int place = exhibition.PlaceOf(rival);
        var school = exhibition.Schools[place];
        const uint Stage = 1001101101;
        // The order of the first team to bat serves twice: for the opponent shown, and in the
        // cached details of the stage. The cache entry and stageId have to use the same Stage.
        var match = new MatchDetail { order = exhibition.Start(1, 0, place).batFirstTeam.order };
        MatchConfirmationScene.ChangeScene(new()
        {
            opponent = MatchConfirmationUser.Opponent(school.name, school.suffix, playerBatsFirst: true, match.order),
            stadiumId = 1, weather = 1, resourceAmount = 8, matchType = MatchType.Main,
            argMain = new() { chapterId = 1001101, stageId = Stage,
                stairSceneArgument = new() { apiCache = new() { stageDetailCaches = { [Stage] = match } } } },
        });
    }

    /// The notes on a school on the first steps, including one victory.
    public static void Report(int rival)
    {
        Begin();
        var exhibition = new Exhibition(Language);
        int place = exhibition.PlaceOf(rival);
        var school = exhibition.Schools[place];
        var order = exhibition.Start(1, 0, place).batFirstTeam.order;
        // The stage follows from the rival's number: rival 3 gives stage 1001101103. The streak of
        // 1 is the victory that the notes include.
        var stage = new Model.OrivelleStairs.Stage { stageId = (uint)(1001101100 + rival), currentWinStreak = 1 };
        MatchVictoryConditionDialog.Open(
            new(MatchConfirmationArgumentUtil.ConditionOf(stage, new() { schoolName = school.name, schoolSuffix = school.suffix, order = order }),
            MatchVictoryConditionDialog.FunctionType.WithChallenge, TeamEvaluateEnum.none, order.teamGradeScore, simplePresentationEnabled: true));
    }

    /// Starts with the school of a new player.
    public static NewPlayer Begin()
    {
        // Replaces the global data of the player, so whatever an earlier ending has changed in
        // these parts is overwritten. The status of the league and of the competition isn't among
        // them; EnterLeague and Compete set it.
        var content = new GameContent(GameServer.FindAssets(), Language);
        ServerConstants.Read();
        var school = content.Record<NewPlayer>();
        // The school is new, but the tutorial counts as finished.
        Player.TutorialProgress.Set(new() { finished = true });
        Player.User.Set(new() { user = school.user });
        Player.Character.Set(new() { characters = school.characters });
        Player.MaterialCharacter.Set(new() { materials = school.materials });
        Player.CharacterProfiles.Set(new() { characterProfiles = school.characterProfiles });
        Player.Item.Set(new() { items = school.items });
        Player.Team.Set(new() { order = school.order });
        Player.Mypage.Set(new() { mypage = school.mypage });
        return school;
    }

    // Repeats matches until one ends as requested.
    static Results.Argument PlayUntil(MatchType type, Outcome wanted)
    {
        // Tries one seed after the other, with the player's school at place 0 against Rival. Each
        // try creates its own Game, and the first match with the wanted outcome is returned.
        var exhibition = new Exhibition(Language);
        var own = new MatchConfirmationUser();
        for (int seed = 1; seed < LastSeed; seed++)
        {
            var start = exhibition.Start(seed, 0, Rival);
            // A draw isn't left to the seeds: the game is told to be tied after inning 12.
            if (wanted == Outcome.Drawn) start.forced = Ballgame.TiedAfter(LastInning);
            // Here, home means the player's team, whether it bats first or not.
            var (home, away) = start.batFirst ? (start.batFirstTeam, start.fieldFirstTeam) : (start.fieldFirstTeam, start.batFirstTeam);
            own.SetMyOrivelleMatchData(opponentBatFirst: !start.batFirst);
            // The simulated members take the ids of the player's own girls, pair by pair, so that
            // the plays refer to her team. This must happen before the start is written as JSON
            // below, or the simulator would get the old ids. Zip ends with the shorter list.
            foreach (var (member, girl) in home.order.characters.Zip(own.characters)) member.id = girl.id;
            // Also replaces the match of the previous seed, so after a success the global match is
            // the one that is returned.
            var match = Context.GameData = new Game { matchType = type, stadiumId = 1 };
            match.SetPlayerTeam(own);
            match.SetRivalTeam(MatchConfirmationUser.Opponent(exhibition.Schools[Rival].name, exhibition.Schools[Rival].suffix, start.batFirst, away.order));
            AutoMatchSimulator.SetUpSimulator(GameJson.Write(start));
            while (!match.LogicCore.IsGameSet())
            {
                // The loop has no body because MoveNext itself does the work: the half is
                // simulated while its steps are drawn.
                for (var half = AutoMatchSimulator.HalfInning(); half.MoveNext();) { }
                match.LogicCore.FinishInning();
            }
            // Neither won nor lost is a draw. A loss counts as LostByErrors only if that is wanted
            // and Loss finds a weak spot; otherwise it is Lost, and the search goes on if errors
            // were asked for.
            var outcome = match.IsWin ? Outcome.Won
                : !match.IsLose ? Outcome.Drawn
                : wanted == Outcome.LostByErrors && Loss.Of(match).WeakSpot != null ? wanted : Outcome.Lost;
            if (wanted != outcome) continue;
            // Only the accepted match gets orders, as the rejected ones are dropped.
            GiveOrders(match);
            (match.resultArg.MatchType, match.resultArg.StadiumId, match.resultArg.Weather) = (type, 1, 1);
            (match.resultArg.Bat1St, match.resultArg.RivalSchoolNameFull) =
                (start.batFirst ? Results.Bat1st.Left : Results.Bat1st.Right, match.rivalTeam.SchoolName);
            return match.resultArg;
        }
        // Reached when no seed fits, which a change to the teams or to the simulation can cause.
        throw new InvalidOperationException($"none of {LastSeed} matches was {wanted}");
    }

    /// Simulates a player who has given an order in every other half with runners on base, and has changed pitchers.
    static void GiveOrders(Game match)
    {
        // The pitchers of the player's team seen so far, by member.
        HashSet<ulong> pitchers = [];
        // Takes halves 1, 2, 5, 6, 9, 10 and so on, counted from 0. The pairs keep both sides in:
        // every second half would give orders only at bat or only in the field.
        foreach (var half in match.innings.Where((_, i) => i % 4 is 1 or 2))
        {
            int group = half.isPlayerTurn ? TacticGroup.SwingForContact : TacticGroup.DoublePlayDepth;
            bool isGiven = false;
            foreach (var play in half.atBats)
            {
                var before = play.BeforeGameSituation!;
                // Add is true only for a pitcher who is new here, and the count leaves out the
                // first one, who didn't relieve anybody. With A in half 1 and B in half 5, one
                // change is noted, at B's first play. At bat, the pitcher is the rival's and is
                // ignored.
                if (!half.isPlayerTurn && pitchers.Add(play.Pitcher.memberId) && pitchers.Count > 1)
                    match.OrderTally.Add(new(Manager.Master.Tactic.First(order => order.groupId == TacticGroup.Relief),
                        play) { Reliever = play.Pitcher.memberId });
                if (!isGiven && before.NumOfBaseRunner > 0)
                {
                    // At bat the goal is the player's own, and in the field it is the rival's, to
                    // be kept away.
                    var aim = new Match.Game.NeoUi.Aim(half.isPlayerTurn ? "MatchOutlookOwn" : "MatchOutlookRival", 1, IsKeptAway: !half.isPlayerTurn);
                    // The snapshot takes the situation before the play as its AfterGameSituation,
                    // so that the order belongs to the moment before its result is known.
                    match.OrderTally.Add(new(Manager.Master.Tactic.First(order => order.groupId == group),
                        new AtBatSnapShot(play) { AfterGameSituation = before }) { Promise = new(aim, 50, 54) });
                    // One such order is enough for each half; changes of the pitcher are noted
                    // regardless.
                    isGiven = true;
                }
                // Comes after the orders of the play, so that the tally already has them when it
                // sees how the play ends.
                match.OrderTally.See(play);
            }
        }
    }

    /// <summary>
    /// The match must have been played already, since its records are taken from Context.GameData.
    /// Equal classes mean that the player stays, and a higher toClass adds rewards.
    /// </summary>
    static void Compete(Results.Argument match, int fromClass, int toClass, int change)
    {
        var (before, after) = (Manager.Master.CompetitionClass.Get(fromClass)!, Manager.Master.CompetitionClass.Get(toClass)!);
        // After a rise, the points end 10 above the new border, so a change of 90 starts 80 below
        // it; the change must exceed 10 to cross the border. Without a rise, they start 50 above
        // the border of the class, and a change of 47 leads to 97.
        int point = toClass > fromClass ? after.borderPoint + 10 : before.borderPoint + 50 + change;
        // The stored status still has the old class; the new one is only in the result below.
        Player.Competition.Set(new() { Competitions =
            [new() { Id = 1, LocalId = 1, EndAt = long.MaxValue, Status = new() { CompetitionClassId = fromClass, BestCompetitionClassId = fromClass } }] });
        Context.CompetitionResultStore.AddResult(new() { CompetitionId = 1, MatchRecords = Context.GameData!.Record.Records });
        match.CompetitionParam = new()
        {
            BeforeClass = before, BeforePoint = point - change,
            CompetitionResult = new() { ChangedPoint = change, Point = point, PointForNextClass = 60, CompetitionClassId = toClass, LocalRank = 12,
                AreaRank = 90, NationalRank = 700 },
            ClassUpRewards = toClass > fromClass ? [Gems] : [],
            MatchInformation = new() { WinPoint = 40, LosePoint = -10, NoRematchBonusPoint = 5 },
        };
    }

    static MatchReward Reward(string type, int id, int quantity) => new() { giftableType = type, giftableId = id, quantity = quantity };
}
