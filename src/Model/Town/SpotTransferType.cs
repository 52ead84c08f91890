/*
 * Distinguishes kinds of transfer between places; SpotDetail is the default, being zero.
 */
namespace Quorvin.Scene;

public enum SpotTransferType { SpotDetail, WanderingSpace, AnotherScene, Transit }
