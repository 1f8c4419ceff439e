namespace Trovano;

/// <summary>Of the key of a parameter: what its value has to be.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class HoldsAttribute<T> : Attribute;
