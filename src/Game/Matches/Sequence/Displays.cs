namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;

/// Where the match finds what shows it. Each part enters itself when it is created; one that is gone counts as none.
public sealed class Displays
{
    public Figures? Figures { get => Living(field); set; }
    public HitBall? HitBall { get => Living(field); set; }
    public MoundView? MoundView { get => Living(field); set; }
    public Stand? Stand { get => Living(field); set; }
    public Scoreboard? Scoreboard { get => Living(field); set; }
    public SimpleScoreboard? SimpleScoreboard { get => Living(field); set; }
    public LightTideBreak? LightTideBreak { get => Living(field); set; }
    public UIAnnouncer? Announcer { get => Living(field); set; }
    public OrderVerdict? OrderVerdict { get => Living(field); set; }
    public PlayerCards? PlayerCards { get => Living(field); set; }
    public Strips? Strips { get => Living(field); set; }
    public UITeamMember? TeamMember { get => Living(field); set; }
    public Speed? Speed { get => Living(field); set; }
    public SpeedHints? SpeedHints { get => Living(field); set; }
    public OrderDialog? OrderDialog { get => Living(field); set; }
    public ConfigButton? ConfigButton { get => Living(field); set; }

    /// They can't be seen here any more, but would still be held.
    internal void ForgetWhatIsGone()
    {
        foreach (var part in typeof(Displays).GetProperties()) part.SetValue(this, part.GetValue(this));
    }

    static T? Living<T>(T? part) where T : class, ILiving => part.Alive() ? part : null;
}
