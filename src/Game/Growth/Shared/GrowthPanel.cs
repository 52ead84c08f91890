/*
 * Shows a girl's card, level, rating, experience and statuses, and what a training would make of
 * them. Show sets up the whole panel for a girl and comes first; Preview then only adds the
 * expected result for the same girl. Both draw through ShowChange and ShowExperience. The pages
 * follow the tabs: code turns a tab on, and the subscriptions from OnCreated open its page.
 */
using Quorvin.Card;
using R3;

namespace Quorvin.GUI;

/// The girl in training, before and after.
public sealed class GrowthPanel : Component
{
    enum Page { Fielder, Pitcher, Potentials }

    [Layout] readonly Image picture = null!;
    [Layout] readonly Text knownName = null!, characterName = null!, expAfter = null!, expForNextLevel = null!;
    [Layout] readonly ElementMark element = null!;
    [Layout] readonly Hint elementHint = null!;
    [Layout] readonly LevelupField level = null!, evaluation = null!, excesses = null!;

    /// Her experience within the level, the expected gain, and the part of it that would be wasted.
    [Layout] readonly Gauge expNow = null!, expBar = null!, expOverflowBar = null!;
    [Layout] readonly StatusChanges statuses = null!;
    [Layout] readonly SceneObject fielderStatuses = null!, pitcherStatuses = null!;
    [Layout] readonly PotentialEstimated potentials = null!;

    /// Hidden until the player owns a card that can break a limit.
    [Layout] readonly SceneObject breaks = null!;
    [Layout] readonly Toggle fielderTab = null!, pitcherTab = null!, potentialTab = null!;

    protected override void OnCreated()
    {
        Own(fielderTab.Changes.Subscribe(on => Open(on, Page.Fielder)));
        Own(pitcherTab.Changes.Subscribe(on => Open(on, Page.Pitcher)));
        Own(potentialTab.Changes.Subscribe(on => Open(on, Page.Potentials)));
    }

    void Open(bool on, Page page)
    {
        // Ignores a tab that goes off, so that only the one coming on decides which page is
        // visible.
        if (!on) return;
        fielderStatuses.Active = page == Page.Fielder;
        pitcherStatuses.Active = page == Page.Pitcher;
        potentials.Object.Active = page == Page.Potentials;
    }

    /// Shows another girl, or the same one after a change.
    public void Show(Character target)
    {
        var card = Get<MemberCard>()!;
        (card.Rarity, card.HallOfFame, card.Position) = (target.Rarity, target.isHallOfFame, target.MarkedPosition);
        // Null also clears the picture of the girl shown before.
        picture.Picture = target.SkinCharacter is { } shown ? CardPictures.Of(shown, view: CardView.Wide) : null;
        (knownName.Value, characterName.Value) = (target.CharacterMaster?.asKnownAs ?? "", target.ProfileMaster?.FullName ?? "");
        element.Element = (Model.Enum.Element)(target.CharacterMaster?.element ?? 0);
        elementHint.Words = Localize.I.Format("CardLegendElement", element.Element.GetAttributeDescription());
        // A girl who doesn't pitch loses this tab, and the choice below then falls on the fielder
        // tab, even if the potentials were open before.
        pitcherTab.Object.Active = target.IsPitcher();
        (target.IsPitcherForThumbnail && target.IsPitcher() ? pitcherTab : fielderTab).IsOn = true;
        // Points from earlier breaks are reason enough to show this. Otherwise it takes a suitable
        // card other than the girl herself, or a suitable stack that isn't empty.
        breaks.Active = target.Excesses.Count() > 0
            || Player.Character.Characters.Exists(card => card.id != target.id && CharacterLevelupExtensions.IsPossibleExcesses(card, target))
            || Player.MaterialCharacter.Materials.Exists(stack => stack.amount > 0 && CharacterLevelupExtensions.IsPossibleExcesses(stack, target));
        // Comparing her with herself leaves the new level and rating blank, which clears an
        // earlier preview.
        ShowChange(target, target);
        ShowExperience(target, 0);
    }

    public void ShowPotentials() => potentialTab.IsOn = true;

    /// Shows the expected effect of a training.
    public void Preview(Character target, Training training)
    {
        ShowChange(target, training.After());
        int breaks = training.Breaks, held = target.Excesses.Count();
        // Must follow ShowChange, which writes only the present points and hides the new ones.
        // With 2 held and 1 break expected, the new value is the one for 3.
        excesses.SetStatusString(target.Excesses.Show(), breaks > 0 ? string.Format(LevelupField.UpstringFormat, Excesses.Show(held + breaks)) : "");
        ShowExperience(target, target.IsMaxLevel() ? 0 : training.Experience);
    }

    /// Compares any two states of a girl.
    public void ShowChange(Character before, Character after)
    {
        // An empty new value hides the arrow. The words for the maximum appear only when the
        // change reaches it; a girl who is already there shows just her level.
        level.SetStatusString($"{before.Level}", after.Level == before.Level ? ""
            : after.IsMaxLevel() ? Localize.I.Format("LevelUpMaxDisp", after.Level) : $"{after.Level}");
        int score = before.Evaluation.EvaluationScore, newScore = after.Evaluation.EvaluationScore;
        evaluation.SetStatusString($"{score:N0}", newScore == score ? "" : $"{newScore:N0}");
        excesses.SetStatusString(before.Excesses.Show());
        // Init comes first, because it stores the ranks with which the estimate is compared to
        // decide on the arrows.
        potentials.Init(before);
        potentials.SetEstimate(after.Potential);
        statuses.Show(before, after);
    }

    void ShowExperience(Character target, int gain)
    {
        var progress = new LevelProgress(target, gain);
        expAfter.Value = gain > 0 ? $"+{gain:N0}" : "";
        // Once the gain lifts her to another level, her present share belongs to a level she has
        // left, so this gauge is emptied. If she would rise from 10 to 12, only the expected share
        // within 12 remains.
        expNow.Value = progress.Level == target.level ? new LevelProgress(target, 0).Share : 0;
        expBar.Value = progress.Share;
        expOverflowBar.Value = progress.SpilledShare;
        expForNextLevel.Color = Theme.Color(progress.Spilled > 0 ? "danger.text" : "ink.textSoft");
        // Wasted experience takes the place of the words about the next level.
        expForNextLevel.Value = progress.Spilled > 0 ? Localize.I.Format("LevelUpSpilledExp", $"{progress.Spilled:N0}") : progress.Words;
    }
}
