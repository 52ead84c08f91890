/*
 * Plays an evening by sending requests directly, and decides from the data that the answers leave
 * in Player. PlayDay runs the errands, then the league, the tournament and the games of the map,
 * and finally the errands again. Requests that change something are often followed by ones that
 * fetch the user or the items anew, because the next decision reads them. Ask reports a refusal as
 * false, which ends a loop or skips a step. Stages and Play leave the chapter and the last result
 * in fields for Climb.
 */
using Quorvin.Model;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.TacticsTree;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Year;

/// A player who comes each evening, collects rewards, trains the best girls and plays until her stamina is gone. She sends the
/// requests of the screens without the screens.
sealed class SteadyPlayer(TestGame game)
{
    /// <summary>
    /// MostSteps bounds the training of one girl in one round, and Patience is the number of
    /// defeats in a row after which Climb stops trying new games.
    /// </summary>
    const int Regulars = 18, MostSteps = 30, Patience = 2, BetweenErrands = 4, DrinksADay = 2, NewGames = 6, GamesADay = 30;

    /// <summary>
    /// Set by Stages, so Standing can be read only after a day has been played.
    /// </summary>
    uint chapter;
    /// <summary>
    /// The result of the last accepted game; a refused one leaves it unchanged.
    /// </summary>
    bool won;

    /// <summary>
    /// Calculated from the team's current order, so it has to be read after a new line-up is saved.
    /// </summary>
    static int Strength => Player.Team.Data!.order!.CreateMyOrder().TeamGradePoint;

    /// How far she has come.
    public string Standing => $"in {Master.OrivelleStairsChapter.Get((int)chapter)!.title}, strength {Strength:N0}, "
        + $"{Player.Character.Characters.Count(girl => girl.Rarity == RarityEnum.SSR)} SSR, rank {Player.User.User!.youthRank}";

    public void PlayDay()
    {
        RunErrands();
        PlayLeague();
        PlayTournament();
        Climb();
        // Collects and spends what the games have brought, so that it isn't left until tomorrow.
        RunErrands();
    }

    /// Presents, missions, scouting, training, line-up, tactics and practice.
    void RunErrands()
    {
        // Rewards come first because shopping, scouting and training spend them.
        Take();
        Shop();
        Scout();
        LineUp();
        Raise();
        // Training changes the girls' scores, so the best line-up may be another one now. The
        // first line-up is needed too, since Raise starts with the girls in the team.
        LineUp();
        LearnTactics();
        Practice();
        // The errands themselves can complete missions.
        Take();
        MakeRoom();
    }

    void Take()
    {
        game.Send(new UserTask(), new GiftsTask());
        if (Player.GiftUnReceived.Data?.gifts is { Count: > 0 } gifts) Ask(new GiftReceiveNotifyTask(gifts.Select(gift => gift.id)));
        game.Send([.. Enum.GetValues<MissionSheet.Category>().Select(category => new MissionSheetTask(category))]);
        // Iterates over a copy, as the answers to the requests inside may change the sheets.
        foreach (var sheet in Player.Mission.MissionSheets.ToList())
        {
            game.Send(new ReceiveAllMissionRewardsTask(sheet.missions.Select(mission => mission.id)));
            if (sheet is { RewardReceivableSelf: true, ExistSheetRewards: true }) game.Send(new ReceiveMissionSheetRewardTask(sheet.id));
        }
        // Fetches what the rewards may have changed before anything is spent.
        game.Send(new UserTask(), new ItemsTask(), new CharactersTask(), new CharacterMaterialsTask());
    }

    /// Girls who aren't needed leave a full club, or go to the reserve.
    void MakeRoom()
    {
        // A club with exactly as many girls as its capacity counts as full.
        if (Player.Character.Characters.Count < Player.User.User!.characterCapacity) return;
        game.Send(new SuccessOrderTask(), new WarehousesCountTask());
        // Splits the spare girls by rarity: up to R they are sold, above that they go to the
        // reserve. A group without girls is an empty sequence, so it needs no check of its own.
        var spares = Player.Character.SparesAmong(Player.Character.Characters).ToLookup(girl => girl.Rarity <= RarityEnum.R, girl => girl.id);
        // Takes no more than the reserve has room for; if it is full, the number is 0 and nobody
        // is stored.
        var stored = spares[false].Take(Player.User.User.warehouseCapacity - Player.Warehouses.Count).ToList();
        if (spares[true].Any()) Ask(new CharactersSellTask(spares[true], []));
        if (stored.Count > 0) Ask(new WarehousesPutInTask(stored));
    }

    /// Uses free draws and tickets, and draws ten at once for gems.
    void Scout()
    {
        game.Send(new GachasTask());
        foreach (var gacha in Player.Gacha.Data!.gachas.ToList())
            foreach (var way in gacha.variations.ToList())
                if (way is { IsDrawPossible: true, IsAffordable: true } && (way.discountedResourceAmount == 0 || way.IsTicket || way.packCount > 1))
                    Ask(new GachasVariationsTask(gacha.id, way, way.IsDraftTicket ? Wish(gacha.id, way.id) : 0));
    }

    /// The rarest girl whom she doesn't have.
    int Wish(int gacha, int way)
    {
        // False sorts before true, so girls she doesn't have come first, and among them the
        // highest rarity. If she has them all, the rarest is taken.
        var girls = new GachasLineupTask(gacha);
        game.Send(girls);
        return girls.GachaLineup!.variations.Find(odds => odds.id == way)!.normal!.GetLineupList().Select(girl => girl.characterId)
            .OrderBy(id => Player.Character.Characters.Exists(girl => girl.characterId == id)).ThenByDescending(id => Master.Character.Get(id)!.Rarity).First();
    }

    /// Buys training dolls, which are available again each day, and tickets.
    void Shop()
    {
        // Buys as many as can be exchanged, but only products paid from the club budget that
        // contain a girl or a ticket.
        var shop = new ShopCategoriesWithProductsTask();
        game.Send(shop);
        foreach (var shelf in shop.Answer!.shopCategoriesWithProducts)
            foreach (var product in shelf.shopProducts)
                if (product.ConsumableTypeFirstRequirement == "PointResource::ClubBudget" && product.CanExchangeAmount() is > 0 and var amount
                    && (product.IsCharacterContainedInContents() || product.IsTicketContainedInContents()))
                    Ask(new ShopProductsPurchaseTask(shelf.categoryId, product.id, amount, product.ConsumableAmountFirstRequirement));
    }

    void LineUp()
    {
        List<TeamCharacter>? best = null;
        // The calculation runs as a sequence over several frames and delivers its result through
        // the callback, so the game has to run on until the list is there.
        game.Host.World.Sequences.Run(AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, cells => best = cells));
        game.Until(() => best != null);
        best = SupplementalAutoFill.FillPitcherTurn(best!.GetValidTeamCharacters());
        // The current captain is passed along for the choice. The releases go out together with
        // the order that makes them necessary.
        game.Send([new OrderSaveTask(best, MyOrder.ChooseCaptain(best, Player.Team.Data!.order!.CaptainId)), .. ReleaseRequestHelper.GetReleaseTasks(best)]);
        game.Send(new BestTeamGradeScoreTask(ApiTask.RequestMethod.Post, Strength));
    }

    void Raise()
    {
        // True sorts first when descending, so the girls of the team precede the others, however
        // high those are rated.
        var team = Player.Character.Characters.OrderByDescending(girl => girl.IsInTeamOrder()).ThenByDescending(girl => girl.Evaluation.EvaluationScore);
        // The ids are copied, and each girl is looked up again before every step, since a step
        // changes her data. It ends at a refusal, when no step is possible, when she is gone, or
        // after 30 steps.
        foreach (ulong id in team.Take(Regulars).Select(girl => girl.id).ToList())
            for (int step = 0; step < MostSteps && Player.Character.GetCharacterById(id) is { } girl && Improve(girl); step++) { }
    }

    /// <summary>
    /// Sends one step and returns whether it was accepted. An arm whose condition fails passes on
    /// to the next: training first uses supplies, then a second girl for a break, then dolls, and
    /// without any of them the last arm returns false. For talents, Exists serves as a loop that
    /// stops at the first accepted raise, so one level is gained per step.
    /// </summary>
    bool Improve(Character girl) => girl.NextStep switch
    {
        GrowthStep.Awakening => Ask(new CharactersAwakeTask(girl.id, girl.GetAwakening()!.id, []), new ItemsTask()),
        GrowthStep.Training when AutoTraining.For(girl) is { Count: > 0 } supplies =>
            Ask(new CharactersLevelupTask(girl.id, [], CharacterMaterialParam.Of(supplies)), new UserTask()),
        GrowthStep.Training when girl.CheapBreakers is [var second, ..] =>
            Ask(new CharactersLevelupTask(girl.id, [second.id], [], (girl.WithBreaks(1).Excesses - girl.Excesses).ToParam()), new UserTask()),
        GrowthStep.Training when AutoTraining.ForBreaks(girl) is [var darumas] => Ask(new CharactersLevelupTask(girl.id, [],
            CharacterMaterialParam.Of([darumas]), (girl.WithBreaks(darumas.amount).Excesses - girl.Excesses).ToParam()), new UserTask()),
        GrowthStep.Talent or GrowthStep.Worry => girl.InbornSkills.Exists(talent => talent.SkillMaster is { ExSkill: false } skill
            && Ask(new CharactersSkillsTask(girl.id, skill.id, skill.level + 1, withStars: false))),
        GrowthStep.Lesson => Ask(new CharacterSkillAcquisitionTask(girl.id, girl.NextLesson!.skillId, []), new UserTask(), new ItemsTask()),
        _ => false,
    };

    /// The cheapest first, as long as there are pages.
    void LearnTactics()
    {
        game.Send(new TacticsTask());
        // The choice is made anew after each unlock, because that spends pages and may open
        // further nodes. The loop ends when nothing can be unlocked or the request is refused.
        while (Master.TacticNode.Select(node => TacticsTreeView.GetInformationByNodeId(node.id)).Where(TacticsCommon.CanUnlock)
            .MinBy(tactic => tactic.RequiredWisdom) is { } next && Ask(new TacticsUnlockTask(next.NodeId))) { }
    }

    void Practice()
    {
        if (Places.FindOpen("drill") == null) return;
        game.Send(new DrillsTask());
        if (Player.Drill.Data!.drillFields.Count == 0) game.Send(new DrillsTask(forceReset: true));
        Player.Drill.NeedTutorial = false;
        // Finished drills are closed first, so that their fields and girls can be considered in
        // the recommendations below.
        foreach (var field in Player.Drill.Data.drillFields.FindAll(field => field.drill is { Started: true, Finished: true }))
            Ask(new DrillFinishTask(field.drillFieldId));
        foreach (var (field, members) in Player.Drill.RecommendCharacters(null))
            if (members.Count > 0) Ask(new DrillStartTask(field, members.ConvertAll(member => member.Id), null));
    }

    /// Plays some games that she hasn't won yet. After enough of them, or after several defeats, she repeats the last game that
    /// she has won.
    void Climb()
    {
        // With two defeats in games 1 and 2, game 3 repeats one she has won; winning it sets the
        // defeats to 0, and game 4 may be a new one again. From game 7 on she repeats, as long as
        // there is a won game that costs stamina.
        for (int games = 1, lost = 0, drinks = DrinksADay; games <= GamesADay; games++)
        {
            var stages = Stages();
            var next = stages.FindLast(stage => stage.cleared && stage.resourceAmount > 0);
            if (games <= NewGames && lost < Patience || next == null) next = stages.Find(stage => !stage.cleared) ?? next;
            // A drink is tried only if the stamina is too low, and it counts against the two of
            // the day even if it is refused.
            if (next == null || Player.User.User!.CurrentAct < next.resourceAmount && !(drinks-- > 0 && Drink())) return;
            if (!Play(new StairPlayballTask((int)next.stageId, (int)chapter))) return;
            lost = won ? 0 : lost + 1;
            // Runs after games 4, 8, 12 and so on, so that rewards strengthen the team during the
            // evening.
            if (games % BetweenErrands == 0) RunErrands();
        }
    }

    bool Drink() => Ask(new UserRecoveryActTask(UserRecoveryActTask.ResourceType.RecoverItem, MatchSkipTask.DrinkItemId));

    /// The open games of the last chapter. This also reads its stories and the news.
    List<Stage> Stages()
    {
        var chapters = new StairChapterSeriesTask(1);
        game.Send(chapters, new StairDeleteUnlockedChaptersCacheTask());
        var open = chapters.Chapters!.chapters.FindAll(chapter => chapter.IsOpened);
        // The last open chapter becomes the current one; at least one has to be open.
        chapter = open[^1].chapterId;
        game.Send([.. open.TakeLast(2).Select(chapter => new StairDeleteObtainClearStarCacheTask(chapter.chapterId))]);
        // Reading a story can open further stages, so the chapter is fetched again until no open
        // story is unread. Only then are its games returned.
        for (;;)
        {
            var detail = new StairChapterDetailTask(chapter);
            game.Send(detail);
            var stages = detail.ChapterDetail!.stages.FindAll(stage => stage.IsOpen);
            var stories = stages.FindAll(stage => stage is { stageType: StageType.Story, cleared: false });
            if (stories.Count == 0) return stages.FindAll(stage => stage.stageType == StageType.Match);
            game.Send([.. stories.Select(story => new StairStoryStageTask((int)story.stageId))]);
        }
    }

    /// Until she loses, or the set is over.
    void PlayLeague()
    {
        if (Places.FindOpen("league") == null) return;
        game.Send(new LeagueMatchStatusTask());
        if (Player.LeagueMatchStatusController.Data!.NeedDraw) Ask(new LeagueMatchDrawSetTask());
        while (Play(new LeagueMatchPlayBallTask()))
        {
            game.Send(new LeagueMatchStatusTask());
            // Also ends if there is no set any more, since the pattern doesn't match null.
            if (Player.LeagueMatchStatusController.Data.set is not { matchCount: > 0 }) break;
        }
        var promotions = new LeagueMatchPromotionTask();
        game.Send(promotions);
        foreach (int level in promotions.GetPromotedLevelIds().Where(level => !promotions.AlreadyReceivedPromotionReward(level)))
            Ask(new LeagueMatchPromotionReceiveTask(level));
    }

    void PlayTournament()
    {
        if (Places.FindOpen("competition") == null) return;
        // Makes sure that the check below sees the answer of this request and not an earlier
        // state.
        Player.Competition.CacheReset();
        game.Send(new CompetitionTask());
        if (Player.Competition.CurrentCompetition is not { InHolding: true } cup) return;
        // Entry is requested only if she isn't entered yet, and a refusal ends the visit. The
        // number sent is at least 1, even if localId is 0.
        if (!cup.Entered && !Ask(new CompetitionEntryTask(cup.Id, Math.Max(1, Player.User.User!.localId)))) return;
        var offer = new CompetitionMatchTask(cup.Id, 0, challenge: false);
        // Takes the last of the offered opponents; an empty offer means no game today.
        if (Ask(offer) && offer.MatchResponse!.matches.LastOrDefault() is { } weakest) Play(new CompetitionPlayballTask(cup.Id, weakest.UserId, []));
    }

    /// Only the result matters.
    bool Play(ApiTask playBall)
    {
        // The game and its end go out in one list, with the history of a game that nobody watched,
        // so no match has to be shown.
        var end = new GameSetTask();
        end.AddHistoryToRequestBody(Exhibition.Unwatched);
        if (!Ask(playBall, end)) return false;
        won = end.GameSetContent!.Result!.isClearWinCondition;
        // Refreshes the stamina, which Climb compares with the cost of the next game.
        game.Send(new UserTask());
        return true;
    }

    /// Returns false if the server refuses.
    bool Ask(params ApiTask[] tasks)
    {
        // Null means that no answer has come yet. The game runs on until one of the callbacks sets
        // the value, which makes the request look synchronous to the callers.
        bool? done = null;
        NetworkManager.I.Connect(new TaskListInfo(tasks) { OnSuccess = () => done = true, OnError = _ => done = false });
        game.Until(() => done != null);
        return done == true;
    }
}
