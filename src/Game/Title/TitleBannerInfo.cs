namespace Quorvin.Scene;

/// A banner as it is shown: its place from 1 on, the address of its picture, and where it leads.
public sealed record TitleBannerInfo(int id, string iconResourcePath, string actionScheme);
