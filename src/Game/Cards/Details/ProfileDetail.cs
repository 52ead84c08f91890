namespace Quorvin.Scene;

/// Who is on a card, her element, and the form that she is in.
public sealed class ProfileDetail : Component
{
    [Layout] readonly Text knownName = null!, charaName = null!;
    [Layout] readonly ElementMark element = null!;
    [Layout] readonly ConditionMark condition = null!;

    /// <param name="isShopCharacterMode">She is only offered and has no form yet.</param>
    public void Set(ICharacter character, bool isShopCharacterMode)
    {
        if (character.CharacterMaster is not { } master) return;
        string known = character.OwnCard()?.asKnownAs ?? "";
        // A thing has only the name of its card.
        (knownName.Value, charaName.Value) = master.IsMaterial() ? ("", known) : (known, character.ProfileMaster?.FullName ?? "");
        element.Element = master.Element;
        condition.Object.Active = !isShopCharacterMode && !master.IsMaterial();
        condition.Condition = (Model.Enum.Condition)character.Condition;
    }
}
