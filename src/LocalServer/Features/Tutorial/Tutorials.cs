/*
 * Stores how far the player has come and triggers the two check points with lasting effects: one
 * books the first match, the other gives the chosen girl. Both effects leave a mark in the
 * tutorial state outside the progress itself, so passing a check point again doesn't repeat them.
 */
namespace Quorvin.LocalServer;

/// A new player's progress in the tutorial.
sealed class Tutorials : Feature
{
    const int TeamJoined = 110, GiftChosen = 120, Finished = 999;

    static readonly int[] CheckPoints = [0, 10, 30, 40, 45, 50, 60, 70, 80, 90, 100, TeamJoined, GiftChosen, Finished];

    public Tutorials()
    {
        Get("/tutorial", Told);
        Patch("/tutorial", c =>
        {
            Pass(c, c.Number("progress"));
            return Told(c);
        });
        // Replaces only the inner progress record. The marks for the booked match and the given
        // girl survive, and a finished tutorial stays finished.
        Patch("/tutorial/reset", c =>
        {
            // A girl who was chosen before is kept, and not given twice.
            if (c.Save.Tutorial is { tutorial.finished: false } state) state.tutorial = new();
            return Told(c);
        });
    }

    static TutorialAnswer Told(Call c) => new() { tutorial = c.Save.Tutorial.tutorial };

    static void Pass(Call c, int checkPoint)
    {
        // Only membership in the list is checked, not the order, so progress may also go back.
        Refusal.Unless(CheckPoints.Contains(checkPoint), Reason.NotPossible);
        var state = c.Save.Tutorial;
        if (state.tutorial.finished) return;
        if (checkPoint == TeamJoined) Taught.Book(c);
        if (checkPoint == GiftChosen && state.giftCharacterId == 0) Give(c, state, c.Number("character_id"));
        (state.tutorial.progress, state.tutorial.finished) = (checkPoint, checkPoint == Finished);
    }

    // Runs only once, although an interrupted tutorial returns here.
    static void Give(Call c, TutorialState state, int characterId)
    {
        Refusal.Unless(c.Constants.tutorial.distributionCharacterIds.Contains(characterId), Reason.NotPossible);
        Rewards.Give(c, "Character", characterId, 1);
        state.giftCharacterId = characterId;
        // She appears on the home screen, and plays in the next match.
        ulong id = c.Save.Cards.All.Last(card => card.characterId == characterId).id;
        var girl = c.Save.Cards[id];
        girl.AddExperience(girl.GetTotalExpLevelAt(c.Constants.tutorial.newcomerLevel));
        c.Save.Mypage.playerHomeCharacterId = id;
        var team = c.Save.Team.Characters;
        // One past the last place in use: after nine starters and two on the bench she gets 12.
        int place = team.Max(cell => cell.battingOrder) + 1;
        // Without an open seat she is still owned and shown at home, but the line-up stays as it
        // is.
        if (!LineUpRules.IsOpen(place, LineUps.SeatsOf(c.Save))) return;
        // Begin swaps ids, so this seat ends up with the starter whose position she takes.
        var seat = new TeamCharacter { id = id, battingOrder = place };
        team.Add(seat);
        Debut.Begin(c.Save, seat);
    }
}
