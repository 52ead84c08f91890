/*
 * Treats the title data as valid once a banner list exists, even an empty one.
 */
namespace Quorvin.Model;

public class TitleModelController : PlayerModelController<TitleModel>
{
    public override bool IsValid() => Data?.titleBanners != null;
}
