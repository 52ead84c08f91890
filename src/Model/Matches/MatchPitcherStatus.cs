namespace Quorvin.Model;

public class MatchPitcherStatus
{
    public int ballSpeed;
    public int control;
    public int stamina;
    public PitcherSuitability? suitability;

    public PitcherStatus ToPitcherStatus() =>
        new() { ballSpeed = ballSpeed, accuracy = control, stamina = stamina, suitability = suitability ?? new() };
}
