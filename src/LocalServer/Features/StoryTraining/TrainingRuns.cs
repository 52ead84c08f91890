using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.LocalServer;

/// Starts runs of the training stories.
sealed class TrainingRuns : Feature
{
    public TrainingRuns()
    {
        Get("/success/progress", c => c.Save.TrainingRun is not { } run ? new PlayerSuccessProgress() : new()
        {
            storyId = run.storyId, status = PlayerSuccessProgress.Running, matches = TrainingStart.MatchesOf(c.Content, run.storyId),
        });
        Delete("/success/progress", TakeBack);
        Post("/success/stories/{0}/start", c => Start(c, Master.SuccessStory.Get(c.Number(0)) ?? throw new Refusal(Reason.NotPossible)));
    }

    static StoryStartResponse Start(Call c, SuccessStory story)
    {
        TrainingStories.Check(c, story);
        var places = PlacesOf(c, story.id);
        var supporter = SupporterOf(c);
        Prices.PayStamina(c, story.requireAct);
        // The strength of the team is calculated here, not taken from the game.
        int strength = TeamStrength.WithoutBonuses(Orders.Of(c.Save, new() { Characters = places }).characters).Score.TotalScore;
        var start = TrainingStart.Of(c.Content, story.id, places.ConvertAll(place => c.Save.Cards[place.id].characterId),
            supporter?.supportCharacter!.characterId, strength, c.Random.Next());
        TrainingStories.RecordOf(c, story.id).plays++;
        c.Save.TrainingRun = new()
        {
            storyId = story.id, version = c.Server.Dealer.Version, start = start, members = places.ConvertAll(place => place.id), supporter = supporter,
        };
        return start;
    }

    /// A run with outdated rules can't continue. That isn't the player's fault, so the stamina is refunded.
    static void TakeBack(Call c)
    {
        Refusal.Unless(c.Save.TrainingRun is { } run && !c.Server.Dealer.Knows(run.version), Reason.NotPossible);
        Club.Settled(c).act += Master.SuccessStory.Get(c.Save.TrainingRun!.storyId)?.requireAct ?? 0;
        c.Save.TrainingRun = null;
    }

    /// Nine different girls of this school who are available, each in a different place, including those that the story requires.
    public static List<TeamCharacter> PlacesOf(Call c, int story)
    {
        List<TeamCharacter> places = [.. (c.Save.TrainingOrders.Orders.Find(order => order.StoryId == story)?.Characters ?? [])
            .Where(place => place.battingOrder <= MyOrder.StartingMemberOrderMax && place.id != 0).OrderBy(place => place.battingOrder)];
        var life = new ClubLife(c.Save);
        var girls = places.ConvertAll(place => c.Save.Cards.Look(place.id));
        Refusal.Unless(LineUpRules.IsNine(places)
            && girls.TrueForAll(girl => girl?.CharacterMaster != null && !life.IsAway(girl))
            && girls.Select(girl => girl!.CharacterMaster!.groupId).Distinct().Count() == places.Count
            && Master.SuccessOrderCondition.CheckCondition(story, place => girls[place - 1]!.CharacterProfileId), Reason.BadLineUp);
        return places;
    }

    /// The supporter: a guest who practices here, or the captain of another school.
    public static Supporter? SupporterOf(Call c)
    {
        string? role = Array.Find(["visitorUserId", "friendId", "supporterId"], c.Has);
        if (role == null) return null;
        var book = new SisterBook(c);
        var school = book.Named(c.Read<ulong>(role));
        var supporter = book.Of(school).ToSupporter();
        if (role == "visitorUserId")
        {
            var guest = c.Save.Sisters.guests.Find(guest => guest.school == school.id) ?? throw new Refusal(Reason.UnknownCard);
            supporter.isVisitor = true;
            supporter.supportCharacter = guest.Girl;
        }
        Refusal.Unless(role != "friendId" || supporter.isFriend, Reason.UnknownCard);
        return supporter;
    }
}
