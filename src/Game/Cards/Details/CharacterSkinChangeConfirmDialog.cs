namespace Quorvin.Scene;

/// Shows a card before and after it changes its picture.
public sealed class CharacterSkinChangeConfirmDialog : QuestionDialog<CharacterSkinChangeConfirmDialog, CharacterSkinChangeConfirmDialog.Argument>
{
    public sealed record Argument(ICharacter Card, Model.Master.Character Look);

    [Layout] readonly CardFace before = null!, after = null!;

    // She stays what she is: only the picture is another one.
    public override void Show(Argument argument)
    {
        before.Show(argument.Card.SkinCharacter ?? argument.Card.CharacterMaster!, argument.Card.IsHallOfFame);
        after.Show(argument.Look, argument.Card.IsHallOfFame);
        before.Get<MemberCard>()!.Rarity = after.Get<MemberCard>()!.Rarity = argument.Card.Rarity;
    }
}
