using Quorvin.Iap;

namespace Quorvin.Network;

/// The keepsakes on offer.
public class FetchAndroidProductsTask() : ApiTask<IapProductList>(Get, "/shop/googleplay/products");
