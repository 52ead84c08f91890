/*
 * Describes a clubroom tune and its delivery period, whose two ends are kept as text, not as
 * numbers.
 */
namespace Quorvin.Model.Master;

public class ClubroomBgmSound : MasterRecord
{
    public int bgmId;
    public string title = "";
    public string description = "";
    public int priority;
    public string deliveryStartAt = "";
    public string deliveryEndAt = "";
}

public class ClubroomBgmSoundContainer : ArrayContainer<ClubroomBgmSound>;
