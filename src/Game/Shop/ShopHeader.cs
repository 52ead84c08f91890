namespace Quorvin.GUI;

/// What can be spent in the shops.
public sealed class ShopHeader : Component;
