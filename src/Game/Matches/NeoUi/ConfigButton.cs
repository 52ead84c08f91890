namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// Opens the settings for when the match stops.
public sealed class ConfigButton : Component, NeoMatchUiGadget
{
    // Times in a row.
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

    /// Whoever only ever lets them play may not want to be asked, and finds here how.
    public void NoteAnswer(bool isOrder)
    {
        letPlay = isOrder ? 0 : letPlay + 1;
        tooOften.Active = letPlay >= Often;
        if (letPlay == Often) Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchBenchTooOften"));
    }

    /// The first match stops where there is something to learn.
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
