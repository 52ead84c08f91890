/*
 * Tells whether a card is the one away practising; false without data.
 */
namespace Quorvin.Model;

public partial class PlayerParticipationController : PlayerModelController<PlayerParticipation>
{
    public bool IsInPracticeCharacter(ulong id) => Data?.practice?.userCharacterId == id;
}
