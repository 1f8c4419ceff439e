namespace Trovano;

/// <summary>Marks the key of a parameter with the type of its value.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class HoldsAttribute<T> : Attribute;
