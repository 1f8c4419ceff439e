namespace Trovano;

/// <summary>The lunar new year.</summary>
public class SpecialEvent_CNY : SpecialEventFestival;
