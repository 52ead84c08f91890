/*
 * Presents one card in a dialog: Load wires the close button, and Show puts the character from its
 * Argument into the thumbnail and the name.
 */
using Quorvin.Model;

namespace Quorvin.Dialog;

/// Everything about one card.
public sealed class CharacterDetailDialog : DialogBase<CharacterDetailDialog, CharacterDetailDialog.Argument>
{
    public enum DisplayMode { Normal, ShopCharacter, WareHouses }
    public enum TabMode { Status, Skill, Orivelle, MemorialLink }

    /// <summary>
    /// Only the character is required. Options that are left out start as Status, Normal and false.
    /// </summary>
    public sealed record Argument(ICharacter Character)
    {
        public TabMode StartTabMode { get; init; }
        public DisplayMode DisplayMode { get; init; }
        public bool UpdateCharacterAsset { get; init; }
        public bool TrainingAvailable { get; init; }
        public bool MemorialLinkAvailable { get; init; }
    }

    [Layout] readonly CharacterThumbnailBasis thumbnail = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        thumbnail.SetCharacter(argument.Character, skinOn: true);
        // A character without a profile gets an empty name instead of an exception.
        nameText.Value = argument.Character.ProfileMaster?.FullName ?? "";
    }
}
