namespace Trovano;

/// <summary>Where a link from outside can lead in the game.</summary>
public enum Deeplink { None, Run, SelectMap, SpecialEvent, RedeemCode, ShopSale, VIP, PVP, Evolution }
