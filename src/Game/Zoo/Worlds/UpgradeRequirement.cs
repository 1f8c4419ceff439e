namespace Trovano;

public sealed class UpgradeRequirement;
