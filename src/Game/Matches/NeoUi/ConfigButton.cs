namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// Opens the settings for pausing the match.
public sealed class ConfigButton : Component, NeoMatchUiGadget
{
    // If the player never gives orders, she may not want to be asked. The button then tells her that she can change this.
    const int Often = 4;

    [Layout] readonly StopSettingInGame settings = null!;
    [Layout] readonly SceneObject tooOften = null!;

    int letPlay;

    public bool IsInteractable { get; set => Get<Button>()!.Interactable = field = value; } = true;

    protected override void OnCreated()
    {
        Context.Displays.ConfigButton = this;
        Get<Button>().OnOneClick(() =>
        {
            NoteAnswer(isOrder: true);
            settings.Show();
        });
    }

    /// The tutorial decides itself when the first match stops.
    public void NoteAnswer(bool isOrder)
    {
        letPlay = isOrder ? 0 : letPlay + 1;
        tooOften.Active = letPlay >= Often;
        if (letPlay == Often) Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchBenchTooOften"));
    }

    public void Reload()
    {
        if (Sequence.Sequence.IsTutorial) Object.Active = false;
    }

    public void OnDramaMode(bool on)
    {
        if (on && settings.IsShown) settings.Close();
        Object.Active = !on && !Sequence.Sequence.IsTutorial;
    }
}
