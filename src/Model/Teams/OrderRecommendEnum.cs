namespace Quorvin.Model;

/// The priority for a recommended line-up.
public enum OrderRecommendEnum { None, Balance, Condition, Flower, Butterfly, Wind, Moon }
