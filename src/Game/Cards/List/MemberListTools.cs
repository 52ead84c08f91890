/*
 * Joins the parts of a member list once, when it is created. Each cell is filled by the decoration
 * and then by the status display, and the header's buttons change what these two show.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// Connects the header and the tabs above a list of members with its filter and with the values that the cards show.
public sealed class MemberListTools : Component
{
    [Layout] readonly CommonHeader header = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly CharacterListPositionTab positionTab = null!;

    protected override void OnCreated()
    {
        var (decoration, status) = (Get<ListItemRectangularDecorationController>()!, Get<ListItemRectangularStatusMode>()!);
        // The grid takes a single delegate, so both displays have to be filled from within it.
        Get<GridViewControllerForCharaList>()!.SetCharacterInfo = cell =>
        {
            decoration.SetCharacterInfo(cell);
            status.SetCharacterInfo(cell);
        };
        decoration.characterFilterSetting = filter;
        decoration.AttentionParameterMode = AttentionParameterModeSetting.SharedAttentionParameterMode;
        header.ThumbnailAttentionButton.Init(decoration.AttentionParameterMode, mode =>
        {
            // The shared setting is written as well, because OnCreated reads it: the next list
            // starts with the same mode.
            decoration.AttentionParameterMode = AttentionParameterModeSetting.SharedAttentionParameterMode = mode;
            decoration.Refresh();
        });
        header.SwitchButton.OnOneClick(status.NextStatusMode);
        filter.SetCommonHeader(header, Conditions.ConditionType.MYPAGE);
        positionTab.Init();
    }
}
