namespace Trovano;

/// <summary>A new year's festival: eggs found behind the Great Wall count for it.</summary>
public sealed class SpecialEvent_CNY2019 : SpecialEventBase;
