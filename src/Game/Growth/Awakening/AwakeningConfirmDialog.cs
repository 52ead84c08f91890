using Quorvin.Tutorial;
using R3;

namespace Quorvin.Dialog;

/// Asks whether she shall awaken. What it takes goes up in light before the dialog closes.
public sealed class AwakeningConfirmDialog : DialogBase<AwakeningConfirmDialog, AwakeningConfirmDialog.Argument>
{
    /// <param name="PlayerItem">Without any, as in the tutorial, there is enough of everything.</param>
    /// <param name="OnSubmit">Is told how to go on, and how to give the buttons back.</param>
    public sealed record Argument(int AwakeningId, AwakeningMaterialSelectModeFooter.Selected CharacterMaterials, PlayerItem? PlayerItem,
        Action<Action, Action> OnSubmit, Action OnDialogClose);

    [Layout] readonly Text titleText = null!, body = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly SceneObject rarityWarning = null!, urWarningMessage = null!;
    [Layout] readonly CardFace card = null!;
    [Layout] readonly List<MaterialRequirementListItem> materialRequirementList = [];
    [Layout] readonly List<CharacterListItem> characterRequirementList = [];
    [Layout] readonly AwakeningMaterialAnimation materialStarEffect = null!;
    [Layout] readonly Group fadeGroup = null!;

    Argument argument = null!;
    Model.Master.Character? result;
    bool isLocked;

    public override void Load()
    {
        submitButton.OnOneClick(Submit);
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent()
    {
        if (!isLocked && argument.PlayerItem != null) Close();
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        Unlock();
        if (Master.Awakening.Get(argument.AwakeningId) is not { } awakening || (result = Master.Character.Get(awakening.resultCharacterId)) == null)
        {
            Log.Error($"No table knows the awakening {argument.AwakeningId}");
            submitButton.Interactable = false;
            return;
        }
        bool isUR = result.Rarity > RarityEnum.SSR;
        titleText.Value = isUR ? Localize.I.Get("URAwakeningConfirm") : Localize.I.Get("AwakeningConfirm");
        body.Value = isUR ? Localize.I.Get("URAwakeningConfirmBody") : Localize.I.Get("AwakeningConfirmBody");
        urWarningMessage.Active = isUR;
        card.ShowShadow(result);
        var materials = MaterialRequirementListItemArgument.Of(awakening, argument.PlayerItem);
        foreach (var (i, slot) in materialRequirementList.Index()) slot.SetMaterialRequirement(materials.ElementAtOrDefault(i));
        SetCharacterRequirements([.. argument.CharacterMaterials.CharacterIds().Select(Player.Character.GetCharacterById).OfType<Character>()]);
        if (argument.PlayerItem == null) Run(GuideToButton());
    }

    void SetCharacterRequirements(List<Character> members)
    {
        rarityWarning.Active = members.Exists(member => member.Rarity > RarityEnum.N);
        characterRequirementList.Fill(members, (slot, member) => slot.SetCharacter(member, true));
    }

    System.Collections.IEnumerator GuideToButton()
    {
        while (NowAnimating) yield return null;
        TutorialGuideFingerDialog.OpenAsObservable(
            new() { target = submitButton.Object, words = "awakening3", direction = GuideFingerData.Direction.Beside, removeButtonEventListener = true })
            .Subscribe(_ => Submit());
    }

    // From here on nothing may get lost, so there is no way back until the server has refused.
    void Submit()
    {
        if (isLocked) return;
        isLocked = true;
        submitButton.Interactable = cancelButton.Interactable = false;
        argument.OnSubmit(PlayAnimation, Unlock);
    }

    void Unlock()
    {
        isLocked = false;
        submitButton.Interactable = cancelButton.Interactable = true;
    }

    void PlayAnimation()
    {
        MaskObject?.Active = false;
        materialStarEffect.Play([.. materialRequirementList.Where(slot => slot.Object.Active)], fadeGroup, result!, () =>
        {
            Close();
            argument.OnDialogClose();
            fadeGroup.Alpha = 1;
        });
    }
}
