namespace Trovano;

/// <summary>How upgrades of one number come together.</summary>
public enum UpgradeOperations { add, subtract, multiply, divide, equals }
