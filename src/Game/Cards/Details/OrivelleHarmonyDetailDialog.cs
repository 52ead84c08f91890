namespace Quorvin.Dialog;

/// The tactic art that a member of the highest rarity brings to the team.
public sealed class OrivelleHarmonyDetailDialog : DialogBase<OrivelleHarmonyDetailDialog, ICharacter, bool>
{
    [Layout] readonly Text titleText = null!, descriptionText = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    protected override void OnBackEvent() => Close(false);

    public override void Show(ICharacter character) =>
        (titleText.Value, descriptionText.Value) = (character.CharacterTacticArt?.TitleOn(character) ?? "", character.CharacterTacticArt?.description ?? "");
}
