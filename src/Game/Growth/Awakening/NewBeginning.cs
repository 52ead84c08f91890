namespace Quorvin.Scene;

/// Explains the benefits of becoming UR, because the girl starts again at level 1.
static class NewBeginning
{
    public static string Gain(Character after) =>
        Localize.I.Format("AwakeningURGain", after.GetMaxLevel(), $"{after.GrownTo(after.GetMaxLevel()).Evaluation.EvaluationScore:N0}",
            after.ProfileMaster?.CardName);

    /// At which level she is stronger than before, and how strong she can become.
    public static string Start(Character before, Character after) => Localize.I.Format("AwakeningURStart",
        after.LevelToMatch(before), after.GetMaxLevel(), $"{after.GrownTo(after.GetMaxLevel()).Evaluation.EvaluationScore:N0}");

    /// How she gets back to her old strength, and how far the player's darumas take her.
    /// <param name="fee">The club budget that the awakening itself still costs. The rest pays for the training.</param>
    public static string Climb(Character before, Character after, int fee = 0)
    {
        int level = after.LevelToMatch(before);
        int reached = new Training(after, [], AutoTraining.ForLevel(after, stores: Stores.Held.After([], fee)),
            Player.LevelupCampaign.Data?.levelupCampaign).After().level;
        return reached > after.level ? Localize.I.Format("AwakeningURClimbNow", level, reached) : Localize.I.Format("AwakeningURClimb", level);
    }
}
