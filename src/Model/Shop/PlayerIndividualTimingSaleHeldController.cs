/*
 * Applies the inherited PlayerModelController behaviour to the IndividualTimingSaleHeld data,
 * unchanged.
 */
namespace Quorvin.Model;

public class PlayerIndividualTimingSaleHeldController : PlayerModelController<IndividualTimingSaleHeld>;
