/*
 * Compares a character before and after an awakening, then leads on to training or back. Load
 * connects the buttons, and Show fills the whole dialog from the two characters. Cards above SSR
 * follow their own path: their values are taken at the highest level, and ShowUR adds their
 * bonuses. For the others, SetSuccessDeckCard chooses between the changed story cards and her
 * outlook. ShowAwakeResult has to run before ShowUR, because both write the level text.
 */
using Quorvin.Characters;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog;

/// The result of an awakening. Always answers true.
public sealed class AwakeningResultDialog : DialogBase<AwakeningResultDialog, AwakeningResultDialog.Argument, bool>
{
    public sealed record Argument(Character BaseCharacter, Character ResultCharacter);

    [Layout] readonly CardFace card = null!;
    [Layout] readonly CharacterEvaluation evaluation = null!;
    [Layout] readonly CardGlow glow = null!;
    [Layout] readonly PosterTitle title = null!;
    [Layout] readonly ElementMark element = null!;
    [Layout] readonly Text characterName = null!, knownAs = null!, evaluationDiff = null!, levelCaption = null!, evaluationCaption = null!;
    [Layout] readonly LevelupField levelText = null!, skillSlotText = null!;
    [Layout] readonly SceneObject skillSlots = null!;
    [Layout] readonly StatusChanges resultStatus = null!;
    [Layout] readonly PotentialEstimated potentials = null!;

    /// Keeps the pitching values in a separate row.
    [Layout] readonly SceneObject besidePitching = null!;
    [Layout] readonly AwakeningSituation awakeningSituation = null!;
    [Layout] readonly Button levelupButton = null!, okButton = null!;

    [Layout] readonly AwakenedCards successCardArea = null!;

    /// Shown only for UR cards.
    [Layout] readonly SceneObject dawn = null!, shirt = null!, climb = null!, urViewRoot = null!;
    [Layout] readonly Text shirtNumber = null!, climbWords = null!;
    [Layout] readonly AwakenedGift art = null!, bonds = null!, mastery = null!;

    /// Her comment and her next goal, when nothing else has to be shown.
    [Layout] readonly SceneObject outlook = null!;
    [Layout] readonly Text herWords = null!, nextWords = null!;

    /// The backgrounds of other cards, and of the area below their values.
    [Layout] readonly SceneObject day = null!, seam = null!;

    public override void Load()
    {
        // This button alone answers true, which tells the caller that the player wants to train.
        // OK and the back key answer false.
        levelupButton.OnOneClick(() => Close(true));
        okButton.OnOneClick(() =>
        {
            // The dialog closes first, then the training scene, if there is one, handles a back
            // key of its own. The back key in this dialog only closes it and stays in that scene.
            Close(false);
            Scene.CharacterTrainingScene.CurrentInstance?.SceneBackKeyDelegate();
        });
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        AudioManager.I.ResumeBgm();
        var (before, after) = argument;
        bool isUR = after.Rarity > RarityEnum.SSR;
        title.Value = isUR ? Localize.I.Get("URAwakeningResult") : Localize.I.Get("AwakeningResult");
        characterName.Value = after.ProfileMaster?.FullName ?? "";
        if (after.CharacterMaster is { } shown)
        {
            card.Show(shown);
            (knownAs.Value, element.Element) = (shown.asKnownAs, (Element)shown.element);
        }
        glow.Rarity = after.Rarity;
        // UR cards start again at level 1, so their gains are compared at the highest level.
        var grown = isUR ? after.GrownTo(after.GetMaxLevel()) : after;
        // This takes the real character and not the grown one, since the level text shows the
        // level she has now.
        ShowAwakeResult(before, after);
        resultStatus.Show(before, grown);
        besidePitching.Active = after.IsPitcher();
        MakeRoom(after.IsPitcher());
        potentials.Init(before);
        potentials.SetEstimate(after.Potential);
        evaluation.Init(grown);
        // The difference uses the same grown character as the evaluation above, so the two figures
        // agree.
        evaluationDiff.Value = Scene.Order.EvaluationRankCalculator.ResultString(Scene.Order.EvaluationRankCalculator.EvaluationScoreDiff(before, grown));
        day.Active = seam.Active = !isUR;
        // Both groups are set on each call, in opposite ways, so nothing remains from a card shown
        // earlier.
        dawn.Active = shirt.Active = climb.Active = urViewRoot.Active = isUR;
        if (isUR) ShowUR(before, after);
        SetSuccessDeckCard(before, after, isUR);
        // Otherwise the training page would be empty.
        levelupButton.Object.Active = Model.AutoTraining.For(after).Count > 0;
        // With nothing to train, OK is the only choice, so it takes over the place and the main
        // look of the training button.
        if (!levelupButton.Object.Active) (okButton.Rect.Position, okButton.Object.Get<ButtonFace>()!.Kind) = (levelupButton.Rect.Position, "primary");
    }

    // Pitchers have nearly twice as many values.
    void MakeRoom(bool isPitcher)
    {
        var (statuses, abilities) = (resultStatus.Get<Grid>()!, potentials.Get<Grid>()!);
        // Only the height changes, and the width of the cell is kept. Both cases set a height, so
        // a batter shown after a pitcher gets the tall rows back.
        statuses.Cell = statuses.Cell with { Y = isPitcher ? 58 : 90 };
        abilities.Cell = abilities.Cell with { Y = isPitcher ? 26 : 38 };
    }

    void ShowAwakeResult(Character before, Character after)
    {
        // Level 80 of 80 that becomes level 80 of 90 is written as "80/80" and "80/90".
        levelText.SetStatusString($"{before.level}/{before.GetMaxLevel()}", $"{after.level}/{after.GetMaxLevel()}");
        // The row appears only when the number of slots has changed, though its text is written in
        // either case.
        skillSlots.Active = after.SkillSlots != before.SkillSlots;
        skillSlotText.SetStatusString($"{before.SkillSlots}", $"{after.SkillSlots}");
        awakeningSituation.SetCharacterId(after.characterId);
        awakeningSituation.PlayStarAnimation();
    }

    void ShowUR(Character before, Character after)
    {
        // Without a number in the kit the text is empty.
        shirtNumber.Value = $"{CharacterStudio.Game.Kit.Find(PersonIds.Of(after.CharacterProfileId))?.Number}";
        levelCaption.Value = Localize.I.Get("AwakeningLastLevel");
        // Replaces the text from ShowAwakeResult. She is back at level 1, so the old and new
        // highest levels are compared instead of her current ones.
        levelText.SetStatusString($"{before.GetMaxLevel()}", $"{after.GetMaxLevel()}");
        evaluationCaption.Value = Localize.I.Format("AwakeningOverallAt", after.GetMaxLevel());
        // No fee is passed, because the awakening is already paid for and the whole remaining
        // budget can go into training.
        climbWords.Value = Scene.NewBeginning.Climb(before, after);
        art.Show(Localize.I.Format("RewardUse", Localize.I.Get("AwakeningHarmony"), after.CharacterTacticArt?.title), after.CharacterTacticArt?.description);
        bonds.Show(Localize.I.Get("AwakeningBonds"),
            Localize.I.Format("AwakeningBondsLend", Master.CharacterMemorialLink.GetByCharacterId(after.characterId).Count));
        // A character without a pitcher mastery is looked up with skill 0. When no skill is found,
        // the whole entry is hidden, so the incomplete text written below is not seen.
        var skill = Master.Skill.Get(after.CharacterPitcherMastery?.skillId ?? 0);
        mastery.Object.Active = skill != null;
        mastery.Show(Localize.I.Format("RewardUse", Localize.I.Get("AwakeningMastery"), skill?.title), skill?.description);
    }

    void SetSuccessDeckCard(Character before, Character after, bool isUR)
    {
        successCardArea.Show(before, after);
        successCardArea.Object.Active = !isUR && Places.FindOpen("success") != null;     // players who haven't unlocked the stories don't know these cards yet
        // At most one of the two areas is visible: neither for UR, the story cards once the
        // stories are open, and otherwise the outlook. This reads the state set in the line
        // before, so the order matters.
        outlook.Active = !isUR && !successCardArea.Object.Active;
        if (outlook.Active) ShowOutlook(after);
    }

    void ShowOutlook(Character after)
    {
        // The picked voice is the key to its text, and a voice without a line leaves her words
        // empty.
        string voice = AudioManager.I.PickVoice(after.CharacterProfileId, AudioManager.ThanksVoice, AudioManager.BeyondVoice);
        herWords.Value = AudioManager.I.ProfileLine(after.CharacterProfileId, voice)?.Text ?? "";
        // The general hint replaces the next step in two cases: the card has no master data, or it
        // has no further awakening.
        nextWords.Value = (after.CharacterMaster is { } card ? Scene.NextAwakening.WordsOf(card) : null) ?? Localize.I.Get("ScoutNextMerge");
    }
}
