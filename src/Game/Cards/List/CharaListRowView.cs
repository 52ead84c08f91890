/*
 * Gives CharaListRow rectangular cells; all behaviour comes from the base class.
 */
namespace Quorvin.GUI;

public sealed class CharaListRowView : CharaListRow<CharacterListItemRectangular>;
