namespace Quorvin.Scene.CharacterSkillAcquisition;

/// A row of members from which the player chooses one.
public sealed class HorizontalList : Component
{
    public const int Max = 6;

    List<CharacterListItem> Icons => field ??= Object.AllInChildren<CharacterListItem>(inactive: true);

    public Action<Character>? OnChosen { get; set; }

    protected override void OnCreated()
    {
        foreach (var icon in Icons)
        {
            icon.GetButton().OnOneClick(() => OnChosen?.Invoke((Character)icon.Model!));
            icon.EnableDetailJump();
        }
    }

    public void SetCharacter(IReadOnlyList<Character> members, Character? chosen, bool selectable)
    {
        // For girls on the bench the mark would be misleading, because they hardly play.
        var starters = CandidateSkill.Starters;
        Icons.Fill(members, (icon, member) =>
        {
            icon.SetCharacter(member, skinOn: true);
            icon.Object.Find<Text>("level").Value = $"Lv {member.Level}";
            icon.Object.Find("inLineUp")!.Active = starters.Contains(member.id);
            icon.IsSelected = member == chosen;
            icon.GetButton().Interactable = selectable;
        });
    }
}
