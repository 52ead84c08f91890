/*
 * Lets the player try captains on the draft and then confirm or abandon the choice. Enter
 * remembers the present captain, Appoint writes the new one straight into the draft and announces
 * it, and Reload redraws the list, the skills and the score from there. The submit button confirms
 * before it leaves, because Exit puts back a captain that is still remembered. Selecting a row
 * only shows her skills.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// Chooses the captain. Without a confirmation, the previous one is restored.
public sealed class CaptainSettingView : Component, IOrderFormationView
{
    const string ChosenVoice = "voice_013";

    [Layout] readonly CaptainSettingList listView = null!;
    [Layout] readonly CaptainSkillView skillView = null!;
    [Layout] readonly ScoreWithArrow evaluationView = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(() =>
        {
            this.Draft.ConfirmCaptain();
            this.LineUpScreen?.ChangePrevView();
        });
        listView.Selected = Select;
        listView.Appointed = Appoint;
    }

    public void Enter()
    {
        // Entering again before Exit keeps the first value; otherwise a captain who is only being
        // tried would become the one to restore.
        this.Draft.CachedCaptainId ??= this.Draft.EditingCaptainId;
        Get<ViewMovingController>()!.Enter();
    }

    // Also called when the view wasn't open: then there is nothing to restore.
    public void Exit()
    {
        if (this.Draft.CachedCaptainId is { } before) this.Draft.EditingCaptainId = before;
        this.Draft.CachedCaptainId = null;
        Get<ViewMovingController>()!.Exit();
    }

    public void Reload()
    {
        var members = this.Draft.EditingOrder.FindAll(cell => cell.Character != null);
        listView.GenerateItems([.. members.OrderBy(cell => cell.battingOrder)]);
        // Each redraw moves the selection back to the draft's captain. If she isn't found, null
        // clears the mark and the name.
        Select(members.Find(cell => cell.id == this.Draft.EditingCaptainId));
        evaluationView.Set(this.Draft.OriginStrength.Score.CaptainSkillScore, this.Draft.EditingStrength.Score.CaptainSkillScore);
    }

    void Select(TeamCharacter? member)
    {
        listView.Mark(member);
        skillView.Show(member?.Character);
    }

    void Appoint(TeamCharacter member)
    {
        this.Draft.EditingCaptainId = member.id;
        if (member.Character?.CharacterMaster is { } card) AudioManager.I.PlayVoiceCard(card.soundId, ChosenVoice);
        this.Draft.NotifyEditingCaptainIdChanged();
    }
}
