namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using R3;

/// The displays of the running match. Each display registers itself when it is created, and is removed when it ends.
public sealed class Displays
{
    readonly Dictionary<Type, Component> parts = [];

    public Figures? Figures { get => Find<Figures>(); set => Enter(value); }
    public FieldEye? Eye { get => Find<FieldEye>(); set => Enter(value); }
    public HitBall? HitBall { get => Find<HitBall>(); set => Enter(value); }
    public MoundView? MoundView { get => Find<MoundView>(); set => Enter(value); }
    public Stand? Stand { get => Find<Stand>(); set => Enter(value); }
    public Scoreboard? Scoreboard { get => Find<Scoreboard>(); set => Enter(value); }
    public SimpleScoreboard? SimpleScoreboard { get => Find<SimpleScoreboard>(); set => Enter(value); }
    public LightTideBreak? LightTideBreak { get => Find<LightTideBreak>(); set => Enter(value); }
    public UIAnnouncer? Announcer { get => Find<UIAnnouncer>(); set => Enter(value); }
    public OrderVerdict? OrderVerdict { get => Find<OrderVerdict>(); set => Enter(value); }
    public EnergyNews? EnergyNews { get => Find<EnergyNews>(); set => Enter(value); }
    public PlayerCards? PlayerCards { get => Find<PlayerCards>(); set => Enter(value); }
    public Strips? Strips { get => Find<Strips>(); set => Enter(value); }
    public UITeamMember? TeamMember { get => Find<UITeamMember>(); set => Enter(value); }
    public Speed? Speed { get => Find<Speed>(); set => Enter(value); }
    public SpeedHints? SpeedHints { get => Find<SpeedHints>(); set => Enter(value); }
    public OrderDialog? OrderDialog { get => Find<OrderDialog>(); set => Enter(value); }
    public ConfigButton? ConfigButton { get => Find<ConfigButton>(); set => Enter(value); }

    T? Find<T>() where T : Component => parts.GetValueOrDefault(typeof(T)) as T;

    /// A reference kept any longer would hold the whole screen, with a hundred megabytes of pictures, until the next match.
    void Enter<T>(T? part) where T : Component
    {
        if (part == null) return;
        parts[typeof(T)] = part;
        part.Own(Disposable.Create(() =>
        {
            if (Find<T>() == part) parts.Remove(typeof(T));     // the next match may already have its own display
        }));
    }
}
