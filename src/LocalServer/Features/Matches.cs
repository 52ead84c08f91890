using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Matches on the stair: paid for at the first pitch, settled at the last.
sealed class Matches : Feature
{
    const int MostRuns = 99;

    public Matches()
    {
        Post("/orivelle_stairs/game_stages/{0}/playball", c => Start(c, Stairs.StageOf(c, c.Number(0))));
        Post("/match/gameset", End);
    }

    static MatchStart Start(Call c, OrivelleStairsGameStage stage)
    {
        LineUps.Check(c.Save, c.Save.Team);
        if (c.Content.Table<OrivelleStairsGameStageRequireResource>().Find(stage.orivelleStairsGameStageRequireResourceId) is { } price)
            Prices.Pay(c, price.resourceType, price.resourceId, price.amount);
        c.Save.Stair.stages[stage.id].starts++;
        var detail = Fixtures.Detail(c.Content, stage);
        var start = MatchStart.Of(c.Content, detail, Orders.Of(c), c.Content.Record<NewPlayer>("newplayer").tactics, c.Save.PolicyNote, c.Random.Next());
        c.Save.PendingMatch = new() { stageId = stage.id, startedAt = c.Now, start = start };
        return start;
    }

    static MatchGameSetContent End(Call c)
    {
        var match = c.Save.PendingMatch ?? throw new Refusal(Reason.NoPendingMatch);
        c.Save.PendingMatch = null;
        return Settlement.Of(c, match, Judge(c));
    }

    // The score that the game sends counts until the server can play the match again by itself.
    static MatchOutcome Judge(Call c)
    {
        int own = c.Read("playerScore", 0), other = c.Read("rivalScore", 0);
        Refusal.Unless(own is >= 0 and <= MostRuns && other is >= 0 and <= MostRuns, Reason.NotPossible);
        return new(own, other);
    }
}
