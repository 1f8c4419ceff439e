namespace Trovano;

/// <summary>Where a decoration is put up: at one of four places at the bow or two at the stern, or on a pen.</summary>
public enum DecorationType { Front, FrontSide, FrontPlatformSide, FrontRailSide, Back, BackSide, Enclosure }
