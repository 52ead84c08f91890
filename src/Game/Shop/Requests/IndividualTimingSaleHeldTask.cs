/*
 * Fetches the individual sales held for the player and stores the answer in the player's model.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class IndividualTimingSaleHeldTask() : ApiTask<IndividualTimingSaleHeld>(Get, "/individual_sales")
{
    protected override void UpdateModel() => Player.IndividualTimingSaleHeld.Set(Answer);
}
