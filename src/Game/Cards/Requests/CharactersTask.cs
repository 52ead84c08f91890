/*
 * Requests the player's cards and hands the answer to Player.Character.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The player's cards.
public class CharactersTask() : ApiTask<PlayerCharacter>(Get, "/characters")
{
    protected override void UpdateModel() => Player.Character.Set(Answer);
}
