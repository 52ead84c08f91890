namespace Quorvin.Scene;

/// In words, what it brings a girl to become one of the rarest, since she begins anew at level 1 then.
static class NewBeginning
{
    public static string Gain(Character after) =>
        Localize.I.Format("AwakeningURGain", after.GetMaxLevel(), $"{after.GrownTo(after.GetMaxLevel()).Evaluation.EvaluationScore:N0}",
            after.ProfileMaster?.CardName);

    /// When she is stronger than before, and how strong she can become.
    public static string Start(Character before, Character after) => Localize.I.Format("AwakeningURStart",
        after.LevelToMatch(before), after.GetMaxLevel(), $"{after.GrownTo(after.GetMaxLevel()).Evaluation.EvaluationScore:N0}");

    /// The way back to her old strength, and how far the darumas take her that the player has.
    /// <param name="fee">Of the club's budget, what is still to be paid for the awakening. The rest pays the training.</param>
    public static string Climb(Character before, Character after, int fee = 0)
    {
        int level = after.LevelToMatch(before);
        int reached = new Training(after, [], AutoTraining.ForLevel(after, stores: Stores.Held.After([], fee)),
            Player.LevelupCampaign.Data?.levelupCampaign).After().level;
        return reached > after.level ? Localize.I.Format("AwakeningURClimbNow", level, reached) : Localize.I.Format("AwakeningURClimb", level);
    }
}
