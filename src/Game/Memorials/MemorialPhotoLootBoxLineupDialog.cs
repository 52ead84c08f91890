/*
 * Looks up the box by its id and fills the title, level range, positions and girls from it, with
 * one copied icon for each girl. For an unknown id, nothing is filled.
 */
namespace Quorvin.Dialog;

/// The photos that a wrapped one can contain.
public sealed class MemorialPhotoLootBoxLineupDialog : DialogBase<MemorialPhotoLootBoxLineupDialog, int>
{
    const char LevelMark = '★';

    [Layout] readonly SceneObject originProfileIcon = null!, characterProfileIconBase = null!;
    [Layout] readonly Text lootBoxTitle = null!, levelText = null!, positionText = null!, unmixableText = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(Close);

    public override void Show(int lootBoxId)
    {
        if (Master.MemorialPhotoLootBox.Get(lootBoxId) is not { } box) return;
        lootBoxTitle.Value = box.title;
        // Levels 3, 5 and 4 become three stars, the range mark and five stars. A missing or empty
        // lineup gives no text.
        levelText.Value = box.LevelLineup is { Count: > 0 } levels
            ? $"{new string(LevelMark, levels.Min())}{Localize.I.Get("RangeMark")}{new string(LevelMark, levels.Max())}" : "";
        positionText.Value = string.Join('\u3000', box.PositionLineup.Select(Position.GetPositionName));
        unmixableText.Object.Active = !box.canMixer;
        // OfType skips null entries; the girl with the highest priority is copied first.
        foreach (var girl in box.CharacterProfilesLineup.OfType<Model.Master.CharacterProfile>().OrderByDescending(girl => girl.priority))
            originProfileIcon.Copy<MemorialPhotoFrame>(characterProfileIconBase).SetCharacter(girl.id);
    }
}
