/*
 * Carries a pitcher's statuses in a match; suitability may be null.
 */
namespace Quorvin.Model;

public partial class MatchPitcherStatus
{
    public int ballSpeed;
    public int control;
    public int stamina;
    public PitcherSuitability? suitability;
}
