/*
 * Tells the player how trust has grown: the girls, the gain, the strength of the team and the
 * cost. Show sorts the girls by growth, and that order decides who speaks and who gets a face,
 * drawn by TrustDeepenedGirl. The button and the back event both return true, since there is
 * nothing to decide.
 */
using Quorvin.Characters;
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// Who trusts the player more now, and what that has brought. The one who has grown most says thank you.
public sealed class TrustDeepenedDialog : DialogBase<TrustDeepenedDialog, TrustDeepenedDialog.Argument, bool>
{
    /// How far a girl has come, and whether she has learned something.
    public sealed record Growth(int Profile, (int Rank, int Level) Before, (int Rank, int Level) Now, bool HasLearned)
    {
        /// <summary>
        /// Tuples compare by value, so a change of rank or level counts. A girl listed just for a
        /// new skill has two equal pairs.
        /// </summary>
        public bool HasDeepened => Now != Before;
    }

    /// <param name="Spent">What the new levels have taken.</param>
    /// <param name="Strength">That of the team.</param>
    public sealed record Argument(IReadOnlyList<Growth> Girls, IReadOnlyList<TrustRankMaterialRequirement> Spent, (int Before, int Now) Strength);

    /// <summary>
    /// Girls beyond this number are only counted: 23 girls give 20 faces and a text with 3.
    /// </summary>
    const int MostFaces = 20;

    [Layout] readonly Portrait speaker = null!;
    [Layout] readonly Text words = null!, gainText = null!, strengthText = null!, spentText = null!, moreText = null!;
    [Layout] readonly SceneObject girls = null!, girl = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(Argument argument)
    {
        // Levels decide only between equal gains in rank. A step from (1, 9) to (2, 0) comes
        // before one from (1, 0) to (1, 8), although its level difference is -9.
        var grown = argument.Girls.OrderByDescending(girl => girl.Now.Rank - girl.Before.Rank).ThenByDescending(girl => girl.Now.Level - girl.Before.Level).ToList();
        foreach (var growth in grown.Take(MostFaces)) girl.Copy<TrustDeepenedGirl>(girls).Show(growth);
        moreText.Value = grown.Count > MostFaces ? Localize.I.Format("TrustDeepenedMore", grown.Count - MostFaces) : "";
        // Needs at least one girl in the argument, since the first is read without a check.
        speaker.Person = PersonIds.Of(grown[0].Profile);
        words.Value = AudioManager.I.ProfileLine(grown[0].Profile, AudioManager.ThanksVoice)?.Text ?? "";
        var (deepened, learned) = (grown.Count(girl => girl.HasDeepened), grown.Count(girl => girl.HasLearned));
        // A girl can count in both numbers. The text for deepened trust is used whenever nobody
        // has learned a skill.
        gainText.Value = Localize.I.Format(learned == 0 ? "TrustDeepened" : deepened == 0 ? "TrustLearned" : "TrustDeepenedAndLearned", deepened, learned);
        // Empty unless the strength has risen, so an equal or lower value is not mentioned.
        strengthText.Value = argument.Strength.Now > argument.Strength.Before
            ? Localize.I.Format("TeamGrown", argument.Strength.Before, argument.Strength.Now) : "";
        spentText.Value = argument.Spent.Count == 0 ? "" : Localize.I.Format("TrustSpent", string.Join(Localize.I.Get("ScoutNoteSeparator"),
            argument.Spent.Select(thing => Localize.I.Format("GiftItemTitle", GiftItem.GetGiftName(thing.GiftableType, thing.itemTrustRankMaterialId),
                GiftableTypeHelper.AmountOf(thing.GiftableType, thing.amount)))));
    }
}
