namespace Quorvin.Model;

/// What a recommended line-up goes by.
public enum OrderRecommendEnum { None, Balance, Condition, Flower, Butterfly, Wind, Moon }
