/*
 * Gives CharaListRow square full cells and adds nothing else.
 */
namespace Quorvin.GUI;

public sealed class CharaListRowViewSquareFull : CharaListRow<CharacterListItemSquareFull>;
