/*
 * Lets different scores expose their power, technique and speed totals alike.
 */
namespace Quorvin.SuccessCardGame;

public interface ITotalScore
{
    int TotalPower { get; }
    int TotalTechnique { get; }
    int TotalSpeed { get; }
}
