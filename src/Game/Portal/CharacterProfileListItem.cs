/*
 * Fills one row of a line-up from a MaskCharacter and keeps that character in Model. SetCharacter
 * doesn't touch the tag condition, so code that reuses a row also has to call SetTagConditionIcon.
 */
using Quorvin.Characters;
using Quorvin.Model.Enum;
using SkiaSharp;

namespace Quorvin.GUI;

/// One member of a line-up that belongs to somebody else.
public sealed class CharacterProfileListItem : Component
{
    static readonly SKColor BaseColor1 = new(255, 198, 202), BaseColor2 = new(255, 241, 241);

    [Layout] readonly Portrait characterImage = null!;
    [Layout] readonly ConditionMark conditionMark = null!;

    /// For the form that a tournament gives her; hidden without one.
    [Layout] readonly ConditionMark? tagConditionIcon;
    /// <summary>
    /// This and the next two are optional: a layout without them just doesn't show those details.
    /// </summary>
    [Layout] readonly PositionMark? positionIcon;
    [Layout] readonly Visual? baseImage;
    [Layout] readonly Text? battingOrder;

    public MaskCharacter? Model { get; private set; }

    public void SetCharacter(MaskCharacter character)
    {
        Model = character;
        characterImage.Person = PersonIds.Of(character.CharacterProfileId);
        conditionMark.Condition = (Condition)character.Condition;
        positionIcon?.Position = (Position.Index)character.Position;
        // Neighboring rows get different colours: batting order 4 takes BaseColor1, 5 takes
        // BaseColor2.
        baseImage?.Colour = character.BattingOrder % 2 == 0 ? BaseColor1 : BaseColor2;
        battingOrder?.Value = $"{character.BattingOrder}";
    }

    public void SetTagConditionIcon(int? condition)
    {
        if (tagConditionIcon == null) return;
        tagConditionIcon.Object.Active = condition != null;
        if (condition != null) tagConditionIcon.Condition = (Condition)condition;
    }
}
