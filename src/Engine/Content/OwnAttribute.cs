namespace Engine;

/// <summary>A value that must stand in the file itself. It is not inherited from a file that this one is "like".</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public sealed class OwnAttribute : Attribute;
