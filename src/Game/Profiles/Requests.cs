namespace Quorvin.Network;

/// Loads the titles that the player has earned.
public class EpithetTask() : ApiTask<EpithetResponse>(Get, "/epithets")
{
    public EpithetResponse? Response => Answer;
}
