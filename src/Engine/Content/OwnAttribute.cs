namespace Engine;

/// <summary>What a file has to tell itself: nothing of it comes from a file that it is "like".</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public sealed class OwnAttribute : Attribute;
