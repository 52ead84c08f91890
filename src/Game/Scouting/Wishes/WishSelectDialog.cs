namespace Quorvin.Dialog;

/// Whom the player would like to have for a position. Whoever is tapped tells about herself; the button takes her.
public sealed class WishSelectDialog : DialogBase<WishSelectDialog, List<Character>, ICharacter?>
{
    ScoutResultCharacterItem? chosen;

    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly Text nameText = null!, levelText = null!;
    [Layout] readonly SkillListPart skills = null!;
    [Layout] readonly InbornSkillListPart talents = null!;
    [Layout] readonly Button cancelButton = null!, chooseButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(null));
        chooseButton.OnOneClick(() => Close(chosen!.Model));
        cards.OnScoutResultItemClick = Choose;
        cards.OnScoutResultItemLongPress = item => CharacterDetailDialog.Open(new(item.Model)
        {
            DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter,
        });
    }

    public override void Show(List<Character> characters)
    {
        cards.SetCharacters(characters);
        foreach (var item in cards.RemainItems) item.Object.Find("own")!.Active = item.Model.Id != 0;
        Choose(null);
    }

    void Choose(ScoutResultCharacterItem? item)
    {
        chosen = item;
        foreach (var other in cards.RemainItems) other.Object.Find("chosen")!.Active = other == item;
        chooseButton.OpenUnless(item != null ? null : "NobodyChosenYet");
        nameText.Value = item?.Model.ProfileMaster?.FullName ?? "";
        levelText.Value = item == null ? "" : $"{Localize.I.Get("LEVEL")}{item.Model.Level}";
        if (item == null)
        {
            skills.Init();
            talents.Init();
            return;
        }
        skills.SetSkills(item.Model);
        talents.SetInbornSkills(item.Model);
    }
}
