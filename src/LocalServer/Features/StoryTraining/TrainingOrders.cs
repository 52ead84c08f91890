/*
 * Keeps the line-ups for the training stories in c.Save.TrainingOrders. A read with a storyId
 * returns the saved line-up or creates one, while a Patch replaces it. Starting or skipping a
 * story reads the line-up through TrainingRuns.PlacesOf, which also checks it.
 */
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.LocalServer;

/// The line-ups for the training stories.
sealed class TrainingOrders : Feature
{
    public TrainingOrders()
    {
        Get("/success/orders", c => c.Has("storyId") ? new PlayerSuccessOrder { Orders = [OrderOf(c, c.Number("storyId"))] } : c.Save.TrainingOrders);
        Patch("/success/orders", Keep);
        Delete("/success/orders", c => Forget(c, c.Number("storyId")));
    }

    public static void Forget(Call c, int story) => c.Save.TrainingOrders.Orders.RemoveAll(order => order.StoryId == story);

    // The game never sends back a default line-up, so it is saved at once.
    static SuccessOrder OrderOf(Call c, int story)
    {
        Refusal.Unless(Master.SuccessStory.Get(story) != null, Reason.NotPossible);
        var orders = c.Save.TrainingOrders.Orders;
        if (orders.Find(order => order.StoryId == story) is { } kept) return kept;
        // Begins with the line-up at the end of the list, or with the match team if there is none.
        var order = new SuccessOrder { StoryId = story, Characters = orders.LastOrDefault()?.Characters.Copies() ?? TeamOf(c.Save) };
        order.CaptainId = order.Characters.FirstOrDefault()?.id ?? 0;
        orders.Add(order);
        return order;
    }

    static List<TeamCharacter> TeamOf(Save save)
    {
        var starters = save.Team.Characters.Where(place => place.battingOrder <= MyOrder.StartingMemberOrderMax).ToList().Copies();
        // The pitcher gets all turns and the others get 0, whatever they had in the match team.
        foreach (var place in starters) place.pitcherTurn = place.position == (int)Position.Index.Pitcher ? SuccessOrder.AllTurns : 0;
        return starters;
    }

    static PlayerSuccessOrder Keep(Call c)
    {
        int story = c.Number("storyId");
        Refusal.Unless(Master.SuccessStory.Get(story) != null, Reason.NotPossible);
        var places = c.Part("order").Read<TeamCharacter[]>("characters");
        Forget(c, story);
        var order = new SuccessOrder { StoryId = story, Characters = [.. places], CaptainId = places.FirstOrDefault()?.id ?? 0 };
        c.Save.TrainingOrders.Orders.Add(order);
        // PlacesOf looks for the line-up in the save, so it has to be added first. The result is
        // sorted by batting order and has no empty places.
        order.Characters = TrainingRuns.PlacesOf(c, story);
        return new() { Orders = [order] };
    }
}
