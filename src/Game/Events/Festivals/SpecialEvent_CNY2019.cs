namespace Trovano;

/// <summary>Eggs that are found behind the Great Wall count for this festival.</summary>
public sealed class SpecialEvent_CNY2019 : SpecialEvent_CNY;
