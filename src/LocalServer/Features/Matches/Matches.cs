using Quorvin.Lua;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Matches on the stair: paid for at the first pitch, settled at the last.
sealed class Matches : Feature
{
    const int Starters = 9, AllElements = 4;

    public Matches()
    {
        Counts(MissionType.ActSpend, MissionType.MatchPlay, MissionType.MatchWin, MissionType.CharacterMatchPlay, MissionType.Hit, MissionType.Homerun, MissionType.Steal, MissionType.Strikeout);
        Post("/orivelle_stairs/game_stages/{0}/playball", c => Start(c, Stages.Of(c, c.Number(0))));
        Post("/match/gameset", End);
    }

    static MatchStart Start(Call c, OrivelleStairsGameStage stage)
    {
        LineUps.Check(c);
        ChapterLimits.Check(c, stage.chapterId);
        if (Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId) is { } price)
        {
            if (price.IsAct()) Prices.Pay(c, Prices.Stamina, price.resourceId, price.amount);
            else Prices.PayThing(c, price.resourceType, price.resourceId, price.amount);
        }
        c.Save.Stair.stages[stage.id].starts++;
        var detail = Fixtures.Detail(c.Content, stage);
        var start = MatchStart.Of(c.Content, detail, Orders.Of(c), Tactics.Of(c), c.Save.PolicyNote, c.Random.Next());
        c.Save.PendingMatch = new() { stageId = stage.id, startedAt = c.Now, start = start };
        return start;
    }

    static MatchGameSetContent End(Call c)
    {
        var match = c.Save.PendingMatch ?? throw new Refusal(Reason.NoPendingMatch);
        c.Save.PendingMatch = null;
        return Settle(c, match, Judge(c, match));
    }

    public static MatchGameSetContent Settle(Call c, PendingMatch match, MatchOutcome outcome, List<MatchReward>? drops = null)
    {
        Count(c, match, outcome);
        return Settlement.Of(c, match, outcome, drops);
    }

    static void Count(Call c, PendingMatch match, MatchOutcome outcome)
    {
        Missions.Count(c, MissionType.MatchPlay);
        if (outcome.Won) Missions.Count(c, MissionType.MatchWin);
        foreach (var feat in outcome.Feats) Missions.Count(c, feat);
        Missions.Count(c, MissionType.Hit, outcome.Cheered[MatchOutcome.Hits]);
        Missions.Count(c, MissionType.Homerun, outcome.Cheered[MatchOutcome.Homeruns]);
        Missions.Count(c, MissionType.Steal, outcome.Cheered[MatchOutcome.Steals]);
        Missions.Count(c, MissionType.Strikeout, outcome.Cheered[MatchOutcome.Strikeouts]);
        var starters = match.Own.order.characters.Where(member => member.battingOrder <= Starters).Select(member => Master.Character.Get(member.characterId)!).ToList();
        foreach (var starter in starters) Missions.Count(c, MissionType.CharacterMatchPlay, 1, starter.characterProfileId);
        if (outcome.Won && starters.DistinctBy(starter => starter.Element).Count() == AllElements) Missions.Count(c, MissionType.WinOfAllElements);
    }

    // The server plays the match again with the player's orders. What the game says of the score doesn't count.
    static MatchOutcome Judge(Call c, PendingMatch match)
    {
        try
        {
            var report = c.Server.Umpire.Play(GameJson.Write(match.start), c.Read("operationHistory", ""));
            var (player, rival) = (c.Read("playerScore", report.PlayerScore), c.Read("rivalScore", report.RivalScore));
            if ((player, rival) != (report.PlayerScore, report.RivalScore))
                Log.Warning($"[Match] stage {match.stageId}: the game says {player}-{rival}, but it was {report.PlayerScore}-{report.RivalScore}");
            return MatchOutcome.Of(report);
        }
        catch (LuaException e)
        {
            Log.Error($"[Match] stage {match.stageId}: {e.Message}");
            throw new Refusal(Reason.NotPossible);
        }
    }
}
