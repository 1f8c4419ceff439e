namespace Trovano;

/// <summary>How several upgrades of the same value are combined.</summary>
public enum UpgradeOperations { add, subtract, multiply, divide, equals }
