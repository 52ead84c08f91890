namespace Quorvin.Scene.Participation;

/// Chooses the girl who goes to another school. Girls who are needed at home can't be chosen.
public sealed class CharacterSelectView : Component
{
    const string TitleKey = "ParticipationCharacterSelect";

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly SelectCharacterRectangleWithPositionTab picker = null!;
    [Layout] readonly ListItemRectangularDecorationController listItemDecoration = null!;
    [Layout] readonly SceneObject scoutDoor = null!;

    public Action<ICharacter>? CloseEvent { get; set; }
    public Action? OverrideBackButtonEvent { get; set; }

    protected override void OnCreated() => listItemDecoration.IncludeInOrderLock = listItemDecoration.DrillCharacter = listItemDecoration.LinkCharacter
        = listItemDecoration.HidesNew = true;

    /// <param name="school">Girls who can learn its subject come first.</param>
    public void Show(Friendship school)
    {
        Object.Active = true;
        commonHeader.SetTitle(TitleKey);
        commonHeader.CommonBackButton.OverrideBackButtonEvent = () => OverrideBackButtonEvent?.Invoke();
        var waiting = Player.Drill.WaitingCharactersForParticipation();
        scoutDoor.Active = waiting.TrueForAll(IsNeeded);     // as is the case for a new school
        picker.Show(waiting, scoutDoor.Active ? "ParticipationNobodyFree" : "ParticipationWho", chosen =>
        {
            Object.Active = false;
            CloseEvent?.Invoke(chosen);
        }, first: girl => school.Suits(girl) && !IsNeeded(girl));
    }

    static bool IsNeeded(Character girl) => girl.IsInTeamOrder() || girl.IsInSuccessOrder();
}
