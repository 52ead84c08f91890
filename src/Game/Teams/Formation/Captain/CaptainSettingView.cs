using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.UI;

/// Where the player chooses her captain. Unless she confirms it, the one from before comes back.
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
            Context.CachedCaptainId = null;
            OrderFormationScene.CurrentInstance?.ChangePrevView();
        });
        listView.Selected = Select;
        listView.Appointed = Appoint;
    }

    public void Enter()
    {
        Context.CachedCaptainId ??= Context.EditingCaptainId;
        Get<ViewMovingController>()!.Enter();
    }

    // Also heard when the view wasn't open: then there is nothing to bring back.
    public void Exit()
    {
        if (Context.CachedCaptainId is { } before) Context.EditingCaptainId = before;
        Context.CachedCaptainId = null;
        Get<ViewMovingController>()!.Exit();
    }

    public void Reload()
    {
        var members = Context.EditingOrder.FindAll(cell => cell.Character != null);
        listView.GenerateItems([.. members.OrderBy(cell => cell.battingOrder)], true);
        Select(members.Find(cell => cell.id == Context.EditingCaptainId));
        evaluationView.Set(Context.OriginStrength.Score.CaptainSkillScore, Context.EditingStrength.Score.CaptainSkillScore);
    }

    void Select(TeamCharacter? member)
    {
        listView.Mark(member);
        skillView.Show(member?.Character);
    }

    static void Appoint(TeamCharacter member)
    {
        Context.EditingCaptainId = member.id;
        if (member.Character?.CharacterMaster is { } card) AudioManager.I.PlayVoiceCard(card.soundId, ChosenVoice, withDucking: false);
        Context.NotifyEditingCaptainIdChanged();
    }
}
