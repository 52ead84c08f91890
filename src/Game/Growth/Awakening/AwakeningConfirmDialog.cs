/*
 * Shows what an awakening gives and uses up, and returns the player's answer to the caller. Show
 * reads the next awakening and its resulting card from the tables, then fills the texts, the
 * material slots and the girls to be used up. Load connects the buttons: only submit answers true,
 * while cancel takes the same way as the back event.
 */
namespace Quorvin.Dialog;

/// Asks the player to confirm an awakening by which the girl loses something.
public sealed class AwakeningConfirmDialog : DialogBase<AwakeningConfirmDialog, AwakeningConfirmDialog.Argument, bool>
{
    public sealed record Argument(Character Girl, AwakeningMaterialSelectModeFooter.Selected CharacterMaterials, PlayerItem? PlayerItem);

    [Layout] readonly Text titleText = null!, body = null!, climb = null!, warning = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly CardFace card = null!;
    [Layout] readonly List<MaterialRequirementListItem> materialRequirementList = [];
    [Layout] readonly List<CharacterListItem> characterRequirementList = [];

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(OnBackEvent);
    }

    public override void Show(Argument argument)
    {
        // Without a table entry there is nothing to describe, so the problem is logged and
        // confirming is blocked, while cancel still works.
        if (argument.Girl.GetAwakening() is not { } awakening || Master.Character.Get(awakening.resultCharacterId) is not { } result)
        {
            Log.Error($"No table knows how card {argument.Girl.characterId} awakens");
            submitButton.Interactable = false;
            return;
        }
        // Anything rarer than SSR gets the texts about starting anew; other awakenings leave climb
        // empty.
        bool isUR = result.Rarity > RarityEnum.SSR;
        titleText.Value = isUR ? Localize.I.Get("URAwakeningConfirm") : Localize.I.Get("AwakeningConfirm");
        var after = argument.Girl.Awakened(result);
        body.Value = isUR ? Scene.NewBeginning.Gain(after) : Localize.I.Get("AwakeningConfirmBody");
        climb.Value = isUR ? Scene.NewBeginning.Climb(argument.Girl, after, awakening.clubBudgetRequirement) : "";
        card.ShowShadow(argument.Girl.CharacterMaster!, result);
        var materials = MaterialRequirementListItemArgument.Of(awakening, argument.PlayerItem);
        // Slots beyond the list receive null: with two materials, the third slot and those after
        // it are given no requirement.
        foreach (var (i, slot) in materialRequirementList.Index()) slot.SetMaterialRequirement(materials.ElementAtOrDefault(i));
        // Chosen ids that no longer belong to an owned girl give null, and OfType drops them.
        SetCharacterRequirements([.. argument.CharacterMaterials.CharacterIds().Select(Player.Character.GetCharacterById).OfType<Character>()]);
    }

    void SetCharacterRequirements(List<Character> members)
    {
        // The warning is made from the same girls that are listed below it.
        warning.Value = UsedUpWarning.Of(members);
        characterRequirementList.Fill(members, (slot, member) => slot.SetCharacter(member, skinOn: true));
    }
}
