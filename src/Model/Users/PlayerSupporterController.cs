/*
 * Offers the loaded supporters as an array that is empty, not null, without data.
 */
namespace Quorvin.Model;

public class PlayerSupporterController : PlayerModelController<PlayerSupporterController.SupporterData>
{
    public Supporter[] Supporters => Data?.supporters ?? [];

    public class SupporterData
    {
        public Supporter[]? supporters;
    }
}
