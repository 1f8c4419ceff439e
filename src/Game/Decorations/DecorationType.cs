namespace Trovano;

/// <summary>Where a decoration goes: four places at the bow, two at the stern, or a pen.</summary>
public enum DecorationType { Front, FrontSide, FrontPlatformSide, FrontRailSide, Back, BackSide, Enclosure }
