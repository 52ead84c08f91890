namespace Quorvin.Scene;

/// A card's name, throwing and batting hand, element, and form.
public sealed class ProfileDetail : Component
{
    [Layout] readonly Text knownName = null!, charaName = null!, handsText = null!;
    [Layout] readonly ElementMark element = null!;
    [Layout] readonly ConditionMark condition = null!;
    [Layout] readonly Hint elementHint = null!;

    /// <param name="isShopCharacterMode">The card is only for sale and has no form yet.</param>
    public void Set(ICharacter character, bool isShopCharacterMode)
    {
        if (character.CharacterMaster is not { } master) return;
        string known = character.OwnCard()?.asKnownAs ?? "";
        // Material cards have only the name of the card.
        (knownName.Value, charaName.Value) = master.IsMaterial() ? ("", known) : (known, character.ProfileMaster?.FullName ?? "");
        handsText.Value = master.IsMaterial() ? "" : Localize.I.Format("MemberHands", Hand(master.throwingHand), Hand(master.battingHand));
        element.Element = master.Element;
        elementHint.Words = Localize.I.Format("CardLegendElement", master.Element.GetAttributeDescription());
        condition.Object.Active = !isShopCharacterMode && !master.IsMaterial();
        condition.Condition = (Model.Enum.Condition)character.Condition;
    }

    static string Hand(int side) => Localize.I.Get($"MemberHand{side}");
}
