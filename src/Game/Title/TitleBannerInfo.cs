namespace Quorvin.Scene;

/// A banner: its number starting at 1, the address of its picture, and its destination.
public sealed record TitleBannerInfo(int id, string iconResourcePath, string actionScheme);
