/*
 * Pairs a first and a highest value for each pitching status; Character points here by its
 * pitcherStatusId.
 */
namespace Quorvin.Model.Master;

public class CharacterPitcherStatus : MasterRecord
{
    public int ballSpeedInit;
    public int ballSpeedMax;
    public int accuracyInit;
    public int accuracyMax;
    public int staminaInit;
    public int staminaMax;
}

public class CharacterPitcherStatusContainer : ArrayContainer<CharacterPitcherStatus>;
