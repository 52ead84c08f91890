namespace Quorvin.Network;

/// The titles that the player may bear.
public class EpithetTask() : ApiTask<EpithetResponse>(Get, "/epithets")
{
    public EpithetResponse? Response => Answer;
}
