namespace Quorvin.Dialog;

/// What the awakening has made of her. True when the player leads on.
public sealed class AwakeningResultDialog : DialogBase<AwakeningResultDialog, AwakeningResultDialog.Argument, bool>
{
    public sealed record Argument(Character BaseCharacter, Character ResultCharacter, bool IsTutorial);

    [Layout] readonly CardFace card = null!;
    [Layout] readonly CharacterEvaluation evaluation = null!;
    [Layout] readonly Text title = null!, characterName = null!, evaluationDiff = null!;
    [Layout] readonly LevelupField levelText = null!, skillSlotText = null!;
    [Layout] readonly StatusChanges resultStatus = null!;

    /// Pitchers have so many statuses that there is no room for these.
    [Layout] readonly PotentialEstimated potentials = null!;
    [Layout] readonly AwakeningSituation awakeningSituation = null!;
    [Layout] readonly Button levelupButton = null!, tutorialAwakeButton = null!;

    /// Cards for story training that came with her.
    [Layout] readonly SceneObject successCardArea = null!, trainingMenu = null!, scrollContent = null!;

    /// Only the rarest have these.
    [Layout] readonly SceneObject urViewRoot = null!, awakeningResultPitcherMastery = null!;
    [Layout] readonly Text harmonyTitle = null!, masteryTitle = null!, bonds = null!;

    public override void Load()
    {
        levelupButton.OnOneClick(() => Close(true));
        tutorialAwakeButton.OnOneClick(() => Close(true));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        AudioManager.I.ResumeBgm();
        var (before, after, isTutorial) = argument;
        bool isUR = after.Rarity > RarityEnum.SSR;
        title.Value = isUR ? Localize.I.Get("URAwakeningResult") : Localize.I.Get("AwakeningResult");
        characterName.Value = after.ProfileMaster?.FullName ?? "";
        if (after.CharacterMaster is { } shown) card.Show(shown);
        ShowAwakeResult(before, after);
        resultStatus.Show(before, after);
        potentials.Object.Active = !after.IsPitcher();
        potentials.Init(before);
        potentials.SetEstimate(after.Potential);
        evaluation.Init(after);
        evaluationDiff.Value = Scene.Order.EvaluationRankCalculator.ResultString(Scene.Order.EvaluationRankCalculator.EvaluationScoreDiff(before, after));
        urViewRoot.Active = isUR;
        if (isUR) ShowUR(after);
        SetSuccessDeckCard(before, after, isUR);
        (levelupButton.Object.Active, tutorialAwakeButton.Object.Active) = (!isTutorial, isTutorial);
    }

    void ShowAwakeResult(Character before, Character after)
    {
        levelText.SetStatusString($"{before.level}/{before.GetMaxLevel()}", $"{after.level}/{after.GetMaxLevel()}");
        int used = after.AvailableSkills.Count;
        skillSlotText.SetStatusString($"{used}/{before.SkillSlots}", after.SkillSlots == before.SkillSlots ? "" : $"{used}/{after.SkillSlots}");
        awakeningSituation.SetCharacterId(after.characterId);
        awakeningSituation.PlayStarAnimation();
    }

    void ShowUR(Character after)
    {
        harmonyTitle.Value = after.CharacterTacticArt?.title ?? "";
        bonds.Value = $"{Player.MemorialLink.GetMemorialLinkByCharacterId(after.id).Count()}";
        awakeningResultPitcherMastery.Active = after.CharacterPitcherMastery != null;
        masteryTitle.Value = Master.Skill.Get(after.CharacterPitcherMastery?.skillId ?? 0)?.title ?? "";
    }

    void SetSuccessDeckCard(Character before, Character after, bool isUR)
    {
        var (deck, newDeck) = (before.GetSuccessDeckCard(), after.GetSuccessDeckCard());
        var (shop, newShop) = (before.GetSuccessShopCards(), after.GetSuccessShopCards());
        scrollContent.DestroyChildren();
        if (deck?.id != newDeck?.id) Add(deck, newDeck, isAddMenu: false);
        foreach (var (i, menu) in newShop.Index())
            if (shop.ElementAtOrDefault(i) is var old && old?.id != menu.id) Add(old, menu, isAddMenu: true);
        successCardArea.Active = !isUR && scrollContent.Children.Count > 0;

        void Add(SuccessPlanningCard? old, SuccessPlanningCard? menu, bool isAddMenu) => trainingMenu.Copy<AwakeningResultTrainingMenu>(scrollContent).ShowDifference(old, menu, isAddMenu);
    }
}
