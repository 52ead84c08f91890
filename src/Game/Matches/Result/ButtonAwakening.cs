using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene.MatchResult;

/// After a victory: how near the next awakening is, and all that it still takes. While that is days away, it names who can be trained now,
/// or where the club earns its budget.
public sealed class ButtonAwakening : ButtonCommon
{
    /// Budget that is missing. No crystals are ever so many.
    const int Far = 100_000;

    /// Of what it takes. Less only discourages.
    const double LeastShare = 0.25;

    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject missing = null!, lack = null!;

    Action? go;

    protected override void OnCreated() => LeadsTo(() => go?.Invoke());

    public void Set(MatchResultScene.Argument argument)
    {
        var girl = argument is { IsVictory: true, RestoreGame: false, Mode.IsForClub: true } ? Player.Character.NextToAwake() : null;
        Object.Active = girl != null;
        if (girl?.Goal is not { } goal) return;
        bool isFar = goal.Needed - goal.Held > Far || goal.Share < LeastShare;
        missing.DestroyChildren();
        if (isFar && Player.Character.NextToTrain() is { } other) Offer(Localize.I.Format("CharacterMenuTrain", other.ProfileMaster?.firstName), other, null);
        else if (isFar && argument.Result?.gainClubBudget == 0)
        {
            words.Value = Localize.I.Get("MatchResultEarnBudget");
            go = () => SceneUtility.ChangeSceneByPath("match");
        }
        else
        {
            Offer(Localize.I.Format("CharacterMenuAwaken", girl.ProfileMaster?.firstName), girl, ViewModeName.Awakening);
            var lacking = girl.AwakeningGoals.FindAll(part => !part.IsReached);
            if (lacking.Count > 0) words.Value += "\n\u00A0";      // room for them
            lacking.ForEach(Show);
        }

        void Show(GrowthGoal part)
        {
            var added = lack.Copy(missing);
            added.Find<GiftableObjectIcon>("icon").SetGiftItem(part.ThingType, part.ThingId, 0);
            added.Find<Text>("amount").Value = $"{part.Held:N0}/{part.Needed:N0}";
        }

        void Offer(string label, Character whom, string? view)
        {
            words.Value = label;
            go = () =>
            {
                CharacterMenuScene.WayBack = () => argument.Mode.GoOn(argument);
                CharacterTrainingScene.ChangeScene(whom.id, view);
            };
        }
    }
}
