/*
 * Previews a girl's next awakening and tells whether the player can perform it.
 * InitializeAwakeningView must come first: it stores the girl, the chosen materials and the end
 * callback, then InitButtons draws the page. ReloadView redraws it when data changes. Both
 * awakening buttons lead to Begin, and both animations end in GotoResultScene, which opens the
 * result. The parts of the class share character, awakening and resultCharacter, the last being
 * null until an awakening has succeeded.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A girl's next awakening: what she would become, and the cost.
public sealed partial class AwakeningView : Component
{
    [Layout] readonly GrowthPanel panel = null!;
    [Layout] readonly CardFace beforeCard = null!, afterCard = null!;
    [Layout] readonly LevelupField level = null!, skillSlotNum = null!;
    [Layout] readonly AwakeningSituation awakeningSituation = null!;
    [Layout] readonly List<MaterialRequirementListItem> materialRequirementList = [];
    [Layout] readonly Text requireClubBudget = null!, insufficientMessage = null!, gainWords = null!, laterText = null!;
    [Layout] readonly SceneObject gain = null!, insufficient = null!, contents = null!, needs = null!, price = null!, canBeUR = null!,
        awakeningLimitMask = null!, skillSlots = null!, later = null!;
    [Layout] readonly Button awakeningButton = null!, urAwakeningButton = null!, earnButton = null!;

    Model.Character? character, resultCharacter;
    Awakening? awakening;
    AwakeningMaterialSelectModeFooter.Selected? awakeningMaterials;
    /// <summary>
    /// Called once the result dialog has been opened.
    /// </summary>
    Action? onEndCallback;

    /// True until the result opens.
    public bool IsAnimationPlaying { get; private set; }

    /// The object that explanations point at.
    public SceneObject Promise => afterCard.Object;
    public SceneObject Needs => needs;

    /// <summary>
    /// Null when she has no further awakening or the table lacks the card. IsUR is then false,
    /// since a comparison with null is false.
    /// </summary>
    Model.Master.Character? ResultCard => awakening is { } next ? Manager.Master.Character.Get(next.resultCharacterId) : null;
    bool IsUR => ResultCard?.Rarity > RarityEnum.SSR;

    /// A girl who becomes UR has to leave the line-up first.
    bool IsNeeded => IsUR && character?.IsInTeamOrder() == true;

    protected override void OnCreated()
    {
        awakeningButton.OnOneClick(Begin);
        urAwakeningButton.OnOneClick(Begin);
        earnButton.OnOneClick(ItemObtainingRouteDialog.LookForBudget);
        awakeningAnimation.SetSkipCallback(GotoResultScene);
        urAwakeningAnimation.SetFinishedCallback(GotoResultScene);
    }

    public void InitializeAwakeningView(ulong targetCharacterId, AwakeningMaterialSelectModeFooter.Selected materials, Action onEnd)
    {
        (character, awakeningMaterials, onEndCallback) = (Player.Character.GetCharacterById(targetCharacterId), materials, onEnd);
        // The fields tested by Begin, Resume and ReloadView are set by now, so with an unknown
        // girl those do nothing.
        if (character == null) return;
        (awakening, resultCharacter) = (character.GetAwakening(), null);
        InitButtons();
    }

    public void ReloadView()
    {
        // Once there is a result, character is the girl as she was before, and a redraw would
        // offer her awakening again.
        if (character != null && resultCharacter == null && Object.Active) InitButtons();
    }

    /// The panel beside it is shared by all tabs.
    public void HidePreview()
    {
        // Looks her up again, because the stored girl may be out of date, and replaces the
        // comparison with her present values.
        if (character != null && Player.Character.GetCharacterById(character.id) is { } now) panel.Show(now);
    }

    /// <summary>
    /// She needs a next awakening, her maximum level and the full cost. Begin and Resume ask this
    /// again just before acting, as the data may have changed since the page was drawn.
    /// </summary>
    public static bool CanExecuteAwakening(Model.Character character, AwakeningMaterialSelectModeFooter.Selected materials) =>
        character.GetAwakening() is { } awakening && character.IsMaxLevel() && HasEverything(awakening, materials);

    /// <summary>
    /// A missing user counts as a budget of 0. ContainsRequirement has to come before
    /// GetCharacterId, which throws for an unknown id. A chosen girl must still be owned and be the
    /// required card; an awakening that needs no girls passes this part.
    /// </summary>
    static bool HasEverything(Awakening awakening, AwakeningMaterialSelectModeFooter.Selected materials) =>
        awakening.CanBePaid(Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(awakening.id), Player.User.User?.clubBudget ?? 0, Player.Item.Items)
        && Manager.Master.AwakeningCharacterRequirement.GetByAwakeningId(awakening.id).All(required => materials.ContainsRequirement(required.id)
            && Player.Character.GetCharacterById(materials.GetCharacterId(required.id))?.characterId == required.characterId);

    void InitButtons()
    {
        contents.Active = awakening != null;
        awakeningLimitMask.Active = awakening == null;
        // Seen only under the mask: one text for a girl who has awakened before, another for one
        // who hasn't.
        awakeningLimitMask.Find<Text>("label").Key = character!.IsAwaked() ? "AwakeningNone" : "AwakeningNever";
        canBeUR.Active = character!.CharacterMaster?.CanBeUR == true;
        (awakeningButton.Object.Active, urAwakeningButton.Object.Active, price.Active) = (awakening != null && !IsUR, IsUR, awakening != null);
        bool possible = CanExecuteAwakening(character!, awakeningMaterials!);
        requireClubBudget.Value = $"{awakening?.clubBudgetRequirement:N0}";
        // False when there is no user or no awakening, because a comparison with null is false.
        bool isShort = Player.User.User?.clubBudget < (ulong?)awakening?.clubBudgetRequirement;
        requireClubBudget.Color = Theme.Color(isShort ? "danger.text" : "ink.text");
        // Has to run before the message below is chosen, since it fills the material slots that
        // the message examines.
        if (awakening != null && ResultCard is { } card) ShowAwakeningParameter(character!, card);
        (gain.Active, insufficient.Active) = (awakening != null && possible, awakening != null && !possible);
        earnButton.Object.Active = isShort && character!.IsMaxLevel(); // before that, only her level is missing
        // The level is named first. At maximum level, the budget is named only if it is short and
        // no material slot is, and anything else gets the general text. Saved is reached only when
        // isShort is true, so the user and the awakening exist.
        insufficientMessage.Value = character!.IsMaxLevel()
            ? isShort && !materialRequirementList.Exists(slot => slot.Argument is { IsMissing: true })
                ? Saved(Player.User.User!.clubBudget, awakening!.clubBudgetRequirement) : Localize.I.Get("AwakeningMissing")
            : Localize.I.Format("AwakeningLevelMissing", character.GetMaxLevel());
        foreach (var button in (Button[])[awakeningButton, urAwakeningButton]) button.OpenUnless(possible ? null : "AwakeningNotYet");
    }

    /// <summary>
    /// Gives the percentage saved and the amount still missing: 300 of 1200 gives 25 and 900. The
    /// division rounds down, so 1199 of 1200 shows 99 and not 100. Call it only with a budget below
    /// the price, which also makes the cast to int fit.
    /// </summary>
    static string Saved(ulong budget, int price) =>
        Localize.I.Format("AwakeningBudgetMissing", (int)(budget * 100 / (ulong)price), price - (int)budget);

    void ShowAwakeningParameter(Model.Character before, Model.Master.Character card)
    {
        var after = before.Awakened(card);
        panel.ShowChange(before, before.IsMaxLevel() ? after : before);       // a distant awakening isn't compared yet
        // For UR the text describes a new start; otherwise it names the new rarity and maximum
        // level.
        gainWords.Value = IsUR ? NewBeginning.Start(before, after) : Localize.I.Format("AwakeningGain", after.Rarity, after.GetMaxLevel());
        beforeCard.Show(before.CharacterMaster!);
        afterCard.ShowShadow(before.CharacterMaster!, card);
        awakeningSituation.SetCharacterId(before.characterId);

        // The row appears only when the number of slots changes.
        skillSlots.Active = after.SkillSlots != before.SkillSlots;
        // She starts again at level 1, so a comparison would make her look weaker.
        later.Active = IsUR;
        if (IsUR) laterText.Value = after.OverallLater;
        skillSlotNum.SetStatusString($"{before.SkillSlots}", Changed(before.SkillSlots, after.SkillSlots));
        // Red marks a level that still has to rise before she can awaken.
        object now = before.IsMaxLevel() ? before.level : $"<color={TextSetting.I.CodeOf(TextSetting.FontColor.Red)}>{before.level}</color>";
        level.SetStatusString(Pair(now, before.GetMaxLevel()), Pair(Changed(before.level, after.level), Changed(before.GetMaxLevel(), after.GetMaxLevel())));
        level.RewindArrowAnimation();
        skillSlotNum.RewindArrowAnimation();

        // The caller has checked that awakening isn't null.
        var materials = MaterialRequirementListItemArgument.Of(awakening!, Player.Item.Data);
        // Slots without a material get null, which clears what an earlier girl needed.
        foreach (var (i, slot) in materialRequirementList.Index()) slot.SetMaterialRequirement(materials.ElementAtOrDefault(i));
    }

    static string Pair(object value, object limit) => Localize.I.Format("LevelFormat", value, limit);

    /// <summary>
    /// LevelupField supplies a format chosen from both values, and the new value is then put into
    /// it.
    /// </summary>
    static string Changed(int before, int after) => string.Format(LevelupField.GetFormattedValueString(before, after), after);
}
