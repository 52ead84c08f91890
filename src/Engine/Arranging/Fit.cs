/*
 * Selects which measured wish Fitter applies; None leaves the size alone.
 */
namespace Quorvin.Engine;

public enum Fit { None, Min, Preferred }
